namespace Game.State;

/// <summary>The crackers and sayings of the common events. The caller takes the point and gives the rewards.</summary>
partial class EducationData
{
    public HDSfDrawRewardData? drawHDSf(HDData hd)
    {
        saveHD();
        return hd.currData?.drawSf();
    }

    public void claimHDSfPhaseReward(HDSfPhaseData phase)
    {
        phase.claim();
        saveHD();
    }
}
