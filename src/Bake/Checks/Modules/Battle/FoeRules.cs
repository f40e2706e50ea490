/*
 * Checks foes and npcs on three levels: links and class names in the written tables, attacks that
 * nothing names, and faults that show only in the loaded configs. Check does the links for both
 * kinds in one loop, since their tables share a layout, then treats foes alone. CheckAttacks works
 * on the written row of a foe, while FaultOf gets the loaded FoeConfig through Judge and answers
 * with the fault's text, or null if there is none.
 */
using System.Text.RegularExpressions;
using Engine;
using Game.Battle;
using Game.Core;

namespace Bake.Checks;

/// <summary>Foes and allies: their bodies, the classes that play their roles, what they shoot and whom they call.</summary>
internal sealed partial class FoeRules : ContentRules
{
    /// <summary>
    /// Compared as text with the class names in a category's states. A further attack that raises a
    /// shield must be added here, or FaultOf will not ask for the 'shield' entry.
    /// </summary>
    private static readonly string[] RaisesShield = [nameof(FoeShieldAttack), nameof(Foe43Attack2)];

    protected override void Check()
    {
        foreach (var kind in (string[])["foe", "npc"])
        {
            Link($"{kind}.config.*.basic.property", $"{kind}Property.config");
            Link($"{kind}.config.*.*.bullet", "bullet.config");
            Link($"{kind}.config.*.*.bullet.*", "bullet.config");
            Link($"{kind}Property.config.*.category", $"{kind}Category.config");
            Classes<Foe>($"{kind}Property.config.*.class");
            Classes<State>($"{kind}Category.config.*.state.*");
            Classes<NSObject>($"{kind}Category.config.*.config.*");
        }

        Link("foe.config.*.*.summon.foe.*.id", "foe.config");
        // This link and the next run in opposite directions, so an id in either of the two tables
        // must be in the other as well.
        Link("foeProperty.basic.?", "foeProperty.config");
        Link("foeProperty.config.?", "foeProperty.basic");

        foreach (var (id, foe) in Tables.Rows("foe.config"))
            CheckAttacks(id, foe);

        Judge("foe.config", FoeDataHandler.Instance.configRoot?.configs, FaultOf);

        // Collected once, before the bodies are judged. For a body that lacks several figures only
        // the first is named.
        var figures = Tables.Folder.Figures().ToHashSet();
        Judge("foeProperty.config", FoePropertyDataHandler.Instance.configRoot?.configs, body =>
            Array.Find(body.Figures, figure => !figures.Contains(figure)) is { } missing ? $"there is no figure '{missing}'" : null);
    }

    /// <summary>"attack" is what a foe does if nothing else is said. It makes any other attack only where its row names it.</summary>
    private void CheckAttacks(string id, PlacedJson foe)
    {
        // Any text below the row counts as a mention, at whatever depth, so this need not know
        // where attack names may stand.
        var named = WrittenTables.Below(foe).Where(static entry => entry.At.IsText).Select(static entry => entry.At.AsText()).ToHashSet();
        foreach (var (key, at) in WrittenTables.Entries(foe))
        {
            // The match is only the tail of the key: "stage2attack2" yields "attack2", so naming
            // "attack2" covers both. A plain "attack" has no digits, does not match and needs no
            // mention.
            if (NumberedAttack().Match(key) is { Success: true } attack && !named.Contains(attack.Value))
                Refuse(at, $"foe {id} never makes this attack: name it in the \"attack\" list of its \"move\", or of a \"counter\"");
        }
    }

    /// <summary>Such as "attack2", also in "stage2attack2".</summary>
    [GeneratedRegex(@"attack\d+$")]
    private static partial Regex NumberedAttack();

    private static string? FaultOf(FoeConfig foe)
    {
        // Only the first element matters: [2, 3] is refused, while a missing or empty list passes.
        if (foe.convert?.followup is [not 1, ..])
            return "it would enter in a later stage: 'followup' begins with 1";
        // A foe without a category config passes, because the comparison with true turns null into
        // false.
        return foe.shieldConfigs.Count == 0 && foe.basic.categoryConfig?.State.Values.Any(RaisesShield.Contains) == true
            ? "its attack gives it a shield, which only shows if it has a 'shield' entry"
            : null;
    }
}
