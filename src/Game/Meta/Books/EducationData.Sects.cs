namespace Game.State;

/// <summary>What the hero learns from the schools.</summary>
// TODO: schools
public partial class EducationData
{
    public void unlockSectTalent(int stage) { }
}
