namespace Game.State;

/// <summary>Hints for those who lost.</summary>
// TODO: battle tips
public partial class EducationData
{
    public string getBattleTip() => "";
}
