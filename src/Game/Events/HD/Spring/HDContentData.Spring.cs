namespace Game.Events;

/// <summary>The crackers and sayings of a content: dealing the words, and the draw.</summary>
partial class HDContentData
{
    /// <summary>
    /// The weights of the crackers with a saying's words, by the saying's place. Each is three times as likely as the next, so
    /// the sayings tend to be completed in order.
    /// </summary>
    private static readonly int[] SfWordWeight = [177147, 59049, 19683, 6561, 2187, 729, 243, 81, 27, 9, 3, 1];

    public Dictionary<int, HDSfPhaseData> sfPhaseData { get; internal set; } = [];

    public Dictionary<int, HDSfDrawRewardData> sfDrawReward { get; internal set; } = [];

    public List<HDSfDrawRewardData> sfDrawRewardList => [.. sfDrawReward.Values];

    /// <summary>The sayings of this run.</summary>
    public List<HDSfPhaseData> sfActivePhase { get; internal set; } = [];

    /// <summary>The crackers that are left.</summary>
    public List<HDSfDrawRewardData> sfRewardPool { get; internal set; } = [];

    public bool hasStartSf { get; internal set; }

    public string redPointSfTabKey => redPointKey + "SfTab";

    /// <returns>Null when no cracker is left.</returns>
    public HDSfDrawRewardData? drawSf()
    {
        if (sfRewardPool.getRandomOneByWeightRemove() is not { } cracker)
            return null;

        cracker.TellDrawn();
        cracker.phaseData = sfActivePhase.Find(phase => phase.Light(cracker.wordId));
        return cracker;
    }

    public void resetSpringFestival()
    {
        foreach (var phase in sfPhaseData.Values)
            phase.reset();
        sfDrawRewardList.ForEach(static cracker => cracker.reset());
        hasStartSf = false;
        startSpringFestival();
    }

    public void startSpringFestival()
    {
        if (!config.containSf || hasStartSf)
            return;

        (hasStartSf, sfActivePhase, sfRewardPool) = (true, [], sfDrawRewardList);
        var (phases, rewards, wordless) = (sfPhaseData.Values.ToList(), config.sfPhaseReward.Values.ToList(), sfDrawRewardList);
        foreach (var weight in SfWordWeight.Take(Math.Min(config.sfPhaseCount, phases.Count)))
        {
            var phase = phases.getRandomOneByRemove()!;
            phase.setReward(rewards.getRandomOneByRemove()?.id ?? IC.NotFound);
            foreach (var word in phase.config.wordList)
                wordless.getRandomOneByRemove()?.setWord(word.id, weight);
            sfActivePhase.Add(phase);
        }
    }
}
