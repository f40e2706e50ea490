namespace Game.Tests.Battle;

/// <summary>Chance decides which weapon a player finds, so it must not decide how far he gets. `./bench weapons` measures them more closely.</summary>
[BeginsFirst]
public sealed class WeaponBalanceTests : WeaponRange
{
    /// <summary>Long enough for all skills: the third one fires every eight seconds, and some weapons grow with each wave.</summary>
    private const float FightSeconds = 24;

    /// <summary>They move about and have helpers. A foe who stands still and alone makes weapons that hit all around look twice as good.</summary>
    private static readonly int[] Chiefs = [80, 90, 100, 110, 120, 130, 140, 150, 160, 170];

    [Fact]
    public void Weapons_of_as_many_stars_hurt_chiefs_much_alike_whatever_their_school_and_a_star_more_is_stronger()
    {
        EnterRange(1100);
        var byStars = Hub.equipmentConfigRoot.configs.Values
            .Where(static item => item.isWeapon && item.id > 1000)
            .Select(static item => (item.id, Stars: item.id / 100 % 10)).ToList()
            .GroupBy(static item => item.Stars, static item => (item.id, Damage: DamageOf(item.id)))
            .OrderBy(static equals => equals.Key).ToList();

        var means = byStars.Select(static equals => equals.Average(static item => item.Damage)).ToList();
        Assert.Equal(means.Order(), means);
        Assert.All(byStars.Zip(means), static group => Assert.All(
            group.First, item => Assert.InRange(item.Damage / group.Second, 0.6, 1.7)));
    }

    private static double DamageOf(int item)
    {
        Wear(item);
        return Chiefs.Average(Challenge) * Hero.ins.attack;
    }

    private static double Challenge(int stage)
    {
        DevSteps.GoToStage(stage);
        PlayUntil(static () => Hero.unitMgr.activeEnemies().OfType<Foe>().Any(static foe => foe.isBoss));
        return Spar(FightSeconds, chiefOnly: true, framesPerSecond: 30);
    }
}
