namespace Game.Meta;

/// <summary>Counts the tea breaks that have extended the current boost.</summary>
public sealed partial class SpecTaskAdsData : UnitSimpleData<SpecTaskAdsConfig>
{
    [Saved("cnt")] public int count { get; private set; }

    public bool max => count >= config.count;

    public void reset() => count = 0;

    public void addCount() => count++;
}
