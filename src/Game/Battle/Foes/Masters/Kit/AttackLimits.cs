using System.Runtime.CompilerServices;

namespace Game.Battle;

/// <summary>The limits that an attack's configuration states on its own values. The first that is broken is kept.</summary>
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

    /// <summary>The list has at least so many entries.</summary>
    public void Holds<T>(IReadOnlyList<T> list, int count, [CallerArgumentExpression(nameof(list))] string name = "") =>
        That(list.Count >= count, $"{name} needs {count} entries, but has {list.Count}");

    /// <summary>Each index names an entry of the list.</summary>
    public void PointInto<T>(
        IEnumerable<int> indexes, IReadOnlyList<T> list, [CallerArgumentExpression(nameof(indexes))] string name = "",
        [CallerArgumentExpression(nameof(list))] string listName = "") =>
        That(indexes.All(index => index >= 0 && index < list.Count), $"{name} names an entry that {listName} doesn't have");

    /// <summary>There is a pattern, and each index of each names an entry of the list.</summary>
    public void PointInto<T>(
        IReadOnlyList<List<int>> patterns, IReadOnlyList<T> list, [CallerArgumentExpression(nameof(patterns))] string name = "",
        [CallerArgumentExpression(nameof(list))] string listName = "")
    {
        NotEmpty(patterns, name);
        PointInto(patterns.SelectMany(static pattern => pattern), list, name, listName);
    }

    public void Known(BulletConfig? bullet, [CallerArgumentExpression(nameof(bullet))] string name = "") =>
        That(bullet != null, $"{name} must name a bullet");

    /// <summary>At least one bullet, and none that the table lacks.</summary>
    public void Known(IReadOnlyList<BulletConfig?> bullets, [CallerArgumentExpression(nameof(bullets))] string name = "") =>
        That(bullets.Count > 0 && bullets.All(static bullet => bullet != null), $"{name} must name bullets that are there");
}
