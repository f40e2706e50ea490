/*
 * Checks the tables of abilities, buffs and blessings in both directions. Links and class names
 * come first, then the search for rows that no trial offers and classes that no row uses, which
 * needs those class names. The last two loops match blessing categories with the reward keys made
 * of "bless" and the category's number, once from each side.
 */
using Game.Battle;
using Game.Meta;

namespace Bake.Checks;

/// <summary>Abilities, buffs and blessings: each row has its class, and every one that a reward names can be given.</summary>
internal sealed class RunSkillRules : ContentRules
{
    protected override void Check()
    {
        Link("ability.config.*.bullet", "bullet.config");
        Link("buff.config.*.bullet", "bullet.config");
        Link("buff.config.*.property", "battleProperty.config.*.key");
        Link("bless.config.*.property", "battleProperty.config.*.key");
        Link("bless.config.*.category", "bless.category");
        // With the link above, this makes both sets equal: a category without a blessing is
        // refused too.
        Link("bless.category.?", "bless.config.*.category");
        Need("bless.config.*.className", "bless.config.*.property");
        Classes<BlessSkill>("bless.config.*.className");

        foreach (var (id, row) in Tables.Rows("ability.config"))
            Class<AbilitySkill>($"AbilitySkill{id}", row);
        // A buff may name its class, so several rows can share one; otherwise row 7 needs
        // BuffSkill7.
        foreach (var (id, row) in Tables.Rows("buff.config"))
            Class<BuffSkill>(row["className"]?.AsText() ?? $"BuffSkill{id}", row);

        foreach (var (need, at) in Tables.Named("tech.config.*.needs.*").Concat(Tables.Named("ability.config.*.needs.*")))
        {
            if (!PickNeeds.IsKnown(need))
                Refuse(at, $"'{need}' is none of the {nameof(PickNeeds)}");
        }

        Listed("ability.config", "trial9.abilitySelect.abilityList.*.list.*", "trial9.abilitySelect.commonList.list.*");
        // Range(18, 4) means trials 18 to 21; a buff offered only in another trial would count as
        // unlisted.
        Listed("buff.config", [.. Enumerable.Range(18, 4).Select(number => $"trial{number}.buffSelect.buffList.*")]);
        // AbilitySkill2 has no effect of its own, so 2001 opens its sect instead.
        AllReached<AbilitySkill>(except: [typeof(AbilitySkill2), typeof(AbilitySkill2006)]);
        AllReached<BuffSkill>();
        AllReached<BlessSkill>();

        // Holds the keys of all tables, not only those under "reward", so "bless3" anywhere
        // satisfies category 3.
        var given = Tables.Everything.Select(static found => found.Name).ToHashSet();
        foreach (var (id, row) in Tables.Rows("bless.category"))
        {
            if (!given.Contains("bless" + id))
                Refuse(row, "no reward gives a blessing of this category");
        }

        var categories = Tables.Named("bless.config.*.category").Select(category => category.Name).ToHashSet();
        foreach (var (key, at) in Tables.Everything)
        {
            // "bless3" is read as category 3, while "bless" alone or "blessing" has no number
            // after the prefix and is passed over.
            if (key.StartsWith("bless") && int.TryParse(key["bless".Length..], out var category) && !categories.Contains($"{category}"))
                Refuse(at, $"the category {category} has no blessing");
        }
    }
}
