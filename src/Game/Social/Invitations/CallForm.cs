using System.Numerics;

namespace Game.Social;

/// <summary>One of the three invitation events. They share all code, and differ in this row, their tables and their pictures.</summary>
/// <param name="Suffix">Of its module, its badges and its package of pictures.</param>
/// <param name="EventId">Its row in the table "hd".</param>
public sealed record CallForm(string Suffix, int EventId, Func<CallDataRoot?> FindRoot)
{
    public static readonly CallForm First = new("", 5, static () => CallDataHandler.Instance.dataRoot)
    {
        TasksWaitForCode = true,
    };

    public static readonly CallForm Second = new("2", 11, static () => CallDataHandler2.Instance.dataRoot)
    {
        SlotSize = new(692, 516),
    };

    public static readonly CallForm Third = new("3", 17, static () => CallDataHandler3.Instance.dataRoot)
    {
        SlotSize = new(272, 1120),
        InviterColor = "#d25815",
    };

    public static IReadOnlyList<CallForm> All { get; } = [First, Second, Third];

    /// <summary>Whether its tasks only count once the player has entered a code. Those of the others count from the start, but are hidden.</summary>
    public bool TasksWaitForCode { get; private init; }

    public string InviterColor { get; private init; } = "#ffbe3f";

    /// <summary>Of an invitee's place on the page of the team.</summary>
    public Vector2 SlotSize { get; private init; } = new(1400, 248);

    /// <summary>Its module, and its name in calls to the server.</summary>
    public string Key => RedPointKey.call + Suffix;

    public string SlotsBadge => RedPointKey.callSet + Suffix;

    public string NameBadge => RedPointKey.callName + Suffix;

    public string Package => "CallUI" + Suffix;

    public CallDataRoot Root => FindRoot()!;

    public HDData Event => HDDataHandler.Instance.dataRoot!.getData(EventId)!;

    /// <summary>The events whose modules are loaded.</summary>
    public static IEnumerable<CallForm> Loaded =>
        All.Where(static form => form.FindRoot() != null && HDDataHandler.Instance.dataRoot?.getData(form.EventId) != null);

    public static CallForm? Of(string key) => All.FirstOrDefault(form => form.Key == key);

    public string Picture(string name) => $"ui://{Package}/{name}";
}
