namespace Game.Meta;

/// <summary>The ids of energies: they refill with time, and entering a mode costs some.</summary>
public static class Energy
{
    public const int Normal = 1;
    public const int BookReset = 8;
    public const int SectBookReset = 9;
    public const int Trial = 10;
    public const int Reset = 11;
    public const int PvpTrial = 12;
    public const int TrialHD = 13;
    public const int ChipTrial = 14;
    public const int Tour = 15;
    public const int TrialHD2 = 16;
    public const int TDSHD = 200;

    /// <summary>The energies by the resource that represents them in rewards and costs.</summary>
    public static readonly Dictionary<int, int> OfResource = new()
    {
        [Resource.BreakthroughEnergy] = Normal,
        [Resource.TrialEnergy] = Trial,
        [Resource.ResetEnergy] = Reset,
        [Resource.PvpTrialEnergy] = PvpTrial,
        [Resource.TrialHDEnergy] = TrialHD,
        [Resource.ChipTrialEnergy] = ChipTrial,
        [Resource.Dice] = Tour,
        [Resource.TrialHDEnergy2] = TrialHD2,
        [Resource.TDSHDEnergy] = TDSHD,
    };
}
