namespace Game.Meta;

/// <summary>A pool of inner arts, which unlock together.</summary>
public sealed partial class MindPoolData : UnitSimpleData<MindPoolConfig>
{
    [Saved] public bool isUnlock { get; private set; }

    public List<MindData> list { get; } = [];

    public bool IsFull => list.TrueForAll(static mind => mind.status == MindStatus.MaxLevel);

    /// <returns>Whether the pool was locked until now.</returns>
    public bool unlock() => !isUnlock && (isUnlock = true);
}
