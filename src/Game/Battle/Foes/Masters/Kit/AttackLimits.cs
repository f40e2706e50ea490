using System.Runtime.CompilerServices;

namespace Game.Battle;

/// <summary>Checks the limits that an attack's settings state for their own values. Keeps the first one that is broken.</summary>
public sealed class AttackLimits
{
    public string? Broken { get; private set; }

    public void That(bool holds, string otherwise)
    {
        if (!holds)
            Broken ??= otherwise;
    }

    public void AboveZero(float value, [CallerArgumentExpression(nameof(value))] string name = "") =>
        That(value > 0, $"{name} must be above 0");

    public void NotEmpty<T>(IReadOnlyList<T> list, [CallerArgumentExpression(nameof(list))] string name = "") =>
        That(list.Count > 0, $"{name} must not be empty");

    /// <summary>The list must have at least this many entries.</summary>
    public void Holds<T>(IReadOnlyList<T> list, int count, [CallerArgumentExpression(nameof(list))] string name = "") =>
        That(list.Count >= count, $"{name} needs {count} entries, but has {list.Count}");

    /// <summary>Each index must name an entry of the list.</summary>
    public void PointInto<T>(
        IEnumerable<int> indexes, IReadOnlyList<T> list, [CallerArgumentExpression(nameof(indexes))] string name = "",
        [CallerArgumentExpression(nameof(list))] string listName = "") =>
        That(indexes.All(index => index >= 0 && index < list.Count), $"{name} names an entry that {listName} doesn't have");

    /// <summary>There must be a pattern, and each index in each pattern must name an entry of the list.</summary>
    public void PointInto<T>(
        IReadOnlyList<List<int>> patterns, IReadOnlyList<T> list, [CallerArgumentExpression(nameof(patterns))] string name = "",
        [CallerArgumentExpression(nameof(list))] string listName = "")
    {
        NotEmpty(patterns, name);
        PointInto(patterns.SelectMany(static pattern => pattern), list, name, listName);
    }

    public void Known(BulletConfig? bullet, [CallerArgumentExpression(nameof(bullet))] string name = "") =>
        That(bullet != null, $"{name} must name a bullet");

    /// <summary>There must be at least one bullet, and none that is unknown.</summary>
    public void Known(IReadOnlyList<BulletConfig?> bullets, [CallerArgumentExpression(nameof(bullets))] string name = "") =>
        That(bullets.Count > 0 && bullets.All(static bullet => bullet != null), $"{name} must name bullets that are there");
}
