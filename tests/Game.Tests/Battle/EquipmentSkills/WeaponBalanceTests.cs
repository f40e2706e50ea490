namespace Game.Tests.Battle;

[BeginsFirst]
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
            equals.Max(static item => item.Damage) <= 1.7 * equals.Min(static item => item.Damage), string.Join(' ', equals)));

        var means = byStars.Select(static equals => equals.Average(static item => item.Damage)).ToList();
        Assert.Equal(means.Order(), means);
    }

    /// <summary>The damage against a wave and against a chief, which count the same.</summary>
    private double DamageOf(int item)
    {
        EnterRange(item);
        Hero.healthIns.changeHealth(-0.2 * Hero.healthIns.maxHealth); // in play he is seldom unhurt
        var wave = SparOften(12);
        DevSteps.MeetFoe(2550);
        return Math.Round(Math.Sqrt(wave * SparOften(24)) * Hero.ins.attack);
    }

    /// <summary>Fights twice with different seeds, so that no single draw decides the result.</summary>
    /// <param name="seconds">Long enough for all skills: the third one fires every eight seconds, and some weapons grow with each wave.</param>
    private static double SparOften(float seconds)
    {
        var damage = 0.0;
        for (var seed = 1; seed <= 2; seed++)
        {
            RandomSync._randomSharedInstance = new Random(seed);
            damage += Spar(seconds);
        }

        return damage / seconds;
    }
}
