namespace Game.Meta;

partial class SimpleRewardSource
{
    public int sortingOrder => (int)type;

    /// <summary>Whether both give the same reason, so that one is enough on screen.</summary>
    public bool equal(SimpleRewardSource other) => type == other.type && type switch
    {
        SimpleRewardSourceType.Patron => patronData == other.patronData,
        SimpleRewardSourceType.Vip => true,
        SimpleRewardSourceType.Mind => mindData == other.mindData,
        _ => false,
    };
}
