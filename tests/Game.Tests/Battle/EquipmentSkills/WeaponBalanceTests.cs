namespace Game.Tests.Battle;

public sealed class WeaponBalanceTests : WeaponRange
{
    [Theory]
    [InlineData(WeaponCategory.Fist)]
    [InlineData(WeaponCategory.Sword)]
    [InlineData(WeaponCategory.Blade)]
    [InlineData(WeaponCategory.Stick)]
    public void Over_a_minute_no_weapon_does_twice_the_damage_of_its_equal_and_a_star_more_is_stronger(int school)
    {
        EnterRange(1100);
        var byStars = Hub.equipmentConfigRoot.configs.Values
            .Where(item => item.isWeapon && item.weaponType == school && item.id > 1000)
            .Select(static item => (item.id, Stars: item.id / 100 % 10)).ToList()
            .GroupBy(static item => item.Stars, item => (item.id, Damage: DamageOfAMinute(item.id)))
            .OrderBy(static equals => equals.Key).ToList();

        Assert.All(byStars, static equals => Assert.True(
            equals.Max(static item => item.Damage) <= 2 * equals.Min(static item => item.Damage), string.Join(' ', equals)));

        var means = byStars.Select(static equals => equals.Average(static item => item.Damage)).ToList();
        Assert.Equal(means.Order(), means);
    }

    private double DamageOfAMinute(int item)
    {
        EnterRange(item);
        return Math.Round(Spar(60) * Hero.ins.attack);
    }
}
