using Game.Battle;

namespace Bake.Checks;

/// <summary>Each kind of the hero's bullets is fired by a weapon, a book or another skill.</summary>
internal sealed class HeroBulletRules : ContentRules
{
    /// <summary>The rocks and lightning bolts of two scene abilities.</summary>
    private static readonly string[] FiredByCode = ["3405041", "3405042", "4405401", "4405402"];

    protected override void Check()
    {
        var fired = Tables.Everything
            .Where(entry => entry.Name is "bullet" or "bulletId" or "bulletId1" or "dropoutId" && entry.At.IsNumber)
            .Select(entry => $"{entry.At.AsDouble()}").Concat(FiredByCode).ToHashSet();
        foreach (var (_, row) in Tables.Rows("bullet.config").Where(row => fired.Contains(row.Name)))
        {
            if (row["className"] is { } name)
                Class<Bullet>(name.AsText(), name);
        }

        // The hero has no skill that starts a JZBullet5, answers the hits of a HeroCircleSwordBullet or throws in an arc.
        AllReached<Bullet>(
            startedByCode: [typeof(MeleeBullet)],
            except: [typeof(JZBullet5), typeof(HeroCircleSwordBullet), typeof(ParabolaBullet)],
            among: type => !type.IsAssignableTo(typeof(FoeBaseBullet))
                && !type.Name.StartsWith("Foe") && !type.Name.StartsWith("Npc"));
    }
}
