namespace Game.Battle;

/// <summary>Further orders at certain moments, beside the rounds.</summary>
public sealed partial class FoeGroupAttack1ExtraConfig : FoeAttackConfig
{
    [Read] public int foeCount { get; private set; }

    [Read] public List<string> attack { get; private set; } = [];

    /// <summary>
    /// Seconds from the beginning of the attack. With more than <see cref="FoeAttackConfig.count"/> entries, random ones are left
    /// out.
    /// </summary>
    [Read] public List<float> time { get; private set; } = [];

    /// <summary>The number that a foe was dealt chooses its attack.</summary>
    [Read] public bool randomByAtkIndex { get; private set; }
}
