using System.Collections;

namespace Game.Samples;

/// <summary>When a share is added. Those of one turn come in the order of their class names.</summary>
public enum SampleTurn
{
    /// <summary>Stages and new beginnings, which open the parts of the game.</summary>
    Progress,

    /// <summary>Resources, with which later shares can pay.</summary>
    Funds,

    Belongings,

    /// <summary>For what builds on the belongings of other features.</summary>
    Last,
}

/// <summary>
/// What the sample players have of one feature. A class of this kind lies in the feature's folder and is found by itself. The new player
/// gets no share: he is exactly what a first start makes.
/// </summary>
public abstract class SampleShare
{
    private static readonly SampleShare[] All =
    [
        .. typeof(SampleShare).Assembly.GetTypes()
            .Where(static type => type.IsSubclassOf(typeof(SampleShare)) && !type.IsAbstract)
            .Select(static type => (SampleShare)Activator.CreateInstance(type)!)
            .OrderBy(static share => share.Turn).ThenBy(static share => share.GetType().Name, StringComparer.Ordinal),
    ];

    /// <summary>Where the things of sample players come from.</summary>
    public static RewardChannel Channel => new("sample");

    protected virtual SampleTurn Turn => SampleTurn.Belongings;

    /// <summary>Calls the hub's operations as the player would have. There is no battle and no screen yet, and maybe no server.</summary>
    public abstract void Grow(SamplePlayer player, EducationData hub);

    /// <summary>A routine for what needs the server, such as a score or a clan. The other players have run theirs before him.</summary>
    public virtual IEnumerator GoOnline(SamplePlayer player, EducationData hub)
    {
        yield break;
    }

    internal static IReadOnlyList<SampleShare> For(SamplePlayer player) => player.Stage == 0 ? [] : All;
}
