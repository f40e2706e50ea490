namespace Game.Modes;

partial class TrialDataRoot
{
    public void clearAllPvp()
    {
        EnterTier(0);
        pvpScore = 0;
    }
}
