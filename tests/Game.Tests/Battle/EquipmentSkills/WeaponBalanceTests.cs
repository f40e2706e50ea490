namespace Game.Tests.Battle;

public sealed class WeaponBalanceTests : WeaponRange
{
    /// <summary>Chance decides which weapon a player finds, so it must not decide how far he gets.</summary>
    [Fact]
    public void Weapons_of_as_many_stars_are_much_alike_whatever_their_school_and_a_star_more_is_stronger()
    {
        EnterRange(1100);
        var byStars = Hub.equipmentConfigRoot.configs.Values
            .Where(static item => item.isWeapon && item.id > 1000)
            .Select(static item => (item.id, Stars: item.id / 100 % 10)).ToList()
            .GroupBy(static item => item.Stars, item => (item.id, Damage: DamageOf(item.id)))
            .OrderBy(static equals => equals.Key).ToList();

        Assert.All(byStars, static equals => Assert.True(
            equals.Max(static item => item.Damage) <= 1.8 * equals.Min(static item => item.Damage), string.Join(' ', equals)));

        var means = byStars.Select(static equals => equals.Average(static item => item.Damage)).ToList();
        Assert.Equal(means.Order(), means);
    }

    /// <summary>The damage against a wave and against a chief, which count the same.</summary>
    private double DamageOf(int item)
    {
        EnterRange(item);
        Hero.healthIns.changeHealth(-0.2 * Hero.healthIns.maxHealth); // in play he is seldom unhurt
        var wave = SparOften();
        DevSteps.MeetFoe(2550);
        return Math.Round(Math.Sqrt(wave * SparOften()) * Hero.ins.attack);
    }

    /// <summary>Fights several times with different seeds, so that no single draw decides the result.</summary>
    private static double SparOften()
    {
        var damage = 0.0;
        for (var seed = 1; seed <= 3; seed++)
        {
            RandomSync._randomSharedInstance = new Random(seed);
            damage += Spar(8);
        }

        return damage;
    }
}
