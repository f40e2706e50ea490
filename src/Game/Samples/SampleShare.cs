using System.Collections;

namespace Game.Samples;

/// <summary>When a share is added. Shares of the same turn are added in the order of their class names.</summary>
public enum SampleTurn
{
    /// <summary>Stages and resets, which unlock features.</summary>
    Progress,

    /// <summary>Resources, for later shares to spend.</summary>
    Funds,

    Belongings,

    /// <summary>For shares that need the possessions of other features.</summary>
    Last,
}

/// <summary>
/// The sample players' part of one feature. Subclasses lie in the feature's folder and are found by themselves. The new player
/// gets no shares: he is exactly like a player after the first start.
/// </summary>
public abstract class SampleShare
{
    private static readonly SampleShare[] All =
    [
        .. Subclasses.OneOfEach<SampleShare>()
            .OrderBy(static share => share.Turn).ThenBy(static share => share.GetType().Name, StringComparer.Ordinal),
    ];

    /// <summary>The source of sample players' rewards, for the statistics.</summary>
    public static RewardChannel Channel => new("sample");

    protected virtual SampleTurn Turn => SampleTurn.Belongings;

    /// <summary>Calls the hub's operations as a player would. There is no battle and no screen yet, and maybe no server.</summary>
    public abstract void Grow(SamplePlayer player, EducationData hub);

    /// <summary>A routine for everything that needs the server, such as a score or a clan. It runs for the other players first.</summary>
    public virtual IEnumerator GoOnline(SamplePlayer player, EducationData hub)
    {
        yield break;
    }

    internal static IReadOnlyList<SampleShare> For(SamplePlayer player) => player.Stage == 0 ? [] : All;
}
