namespace Game.State;

/// <summary>The techs that runs offer.</summary>
public partial class EducationData
{
    public TechDataRoot techDataRoot => TechDataHandler.Instance.dataRoot;

    public TechData? getTechData(int id) => techDataRoot?.getData(id);
}
