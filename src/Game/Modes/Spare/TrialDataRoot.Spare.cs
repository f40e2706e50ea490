namespace Game.Modes;

partial class TrialDataRoot
{
    public void clearAllPvp()
    {
        EnterTier(0);
        pvpScore = 0;
    }

    /// <summary>The resource whose amount can be raised for gems or a tea break in a result, by trial key.</summary>
    public static readonly IReadOnlyDictionary<string, int> RewardStackResourceType =
        new Dictionary<string, int> { [TrialKey.Gold] = Resource.Gold, [TrialKey.Iron] = Resource.Iron };
}
