namespace Game.State;

/// <summary>The techs that runs offer.</summary>
public partial class EducationData
{
    public TechDataRoot techDataRoot => TechDataHandler.Instance.dataRoot;

    public TechData? getTechData(int id) => techDataRoot?.getData(id);

    public void upgradeTech(TechData techData, int level) => techData.upgradeLevel(level);

    public void resetAllTech() => techDataRoot.dataList.ForEach(static tech => tech.reset());
}
