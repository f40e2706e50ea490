/*
 * Reads the pools into sets of ids, then checks each inner art against its class and those sets in
 * one loop. AllReached comes last because it rests on the classes named in that loop.
 */
using Game.Meta;

namespace Bake.Checks;

/// <summary>Every inner art has its texts, a skill and a pool, and no pool is one that a player can't finish.</summary>
internal sealed class MindRules : ContentRules
{
    protected override void Check()
    {
        Need("mind.config.*.name", "mind.config.*.desc", "mind.config.*.type", "mind.config.*.upgrade.effect.maxLevel");
        Link("mind.pool.*.list.*", "mind.config");
        // Ordered as numbers because pools[^1] below must be the highest: as text, 10 would come
        // before 9.
        var pools = Tables.Rows("mind.pool").OrderBy(pool => int.Parse(pool.Name, provider: null))
            .Select(pool => Tables.Named($"mind.pool.{pool.Name}.list.*").Select(mind => mind.Name).ToHashSet()).ToList();
        foreach (var (id, mind) in Tables.Rows("mind.config"))
        {
            Class<MindSkill>(mind["className"]?.AsText() ?? $"MindSkill{id}", mind);
            // Refuses both no pool and several, so if there are no pools at all, pools[^1] below
            // is not read.
            if (pools.Count(pool => pool.Contains(id)) != 1)
                Refuse(mind, $"inner art {id} must be in exactly one pool");
            else if (mind["canReset"] != null && !pools[^1].Contains(id))
                Refuse(mind, "only the last pool may have 'canReset': such an art never counts as finished");
        }

        AllReached<MindSkill>();
    }
}
