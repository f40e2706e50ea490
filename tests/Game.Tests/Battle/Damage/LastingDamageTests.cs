/*
 * Checks lasting damage on a single UnitDotObject, apart from a whole fight. The constructor sets
 * up the field, brings in a hero and a bandit and starts the object on the bandit, whose hurtEvent
 * fills the losses that tests compare. Add gives the object a layer with the hero as its source.
 * Time passes for the layers through update, called by hand, and for the icon's animation through
 * Frames.
 */
namespace Game.Tests.Battle;

public sealed class LastingDamageTests : BattleTest
{
    private readonly Fighter hero;
    private readonly Fighter bandit;
    private readonly UnitDotObject poison = new();
    private readonly List<double> losses = [];

    public LastingDamageTests()
    {
        SetUpField("EducationUI");
        Fighter.Have((BattleProperty.DotTime, 1));
        hero = Enter<Fighter>(UnitGroup.Hero);
        bandit = Enter<Fighter>();
        // A loss arrives as a negative change, so the sign is turned; rounding to three places
        // lets tests compare exact numbers.
        bandit.hurtEvent += hit => losses.Add(Math.Round(-hit.realChange, 3));
        poison.start(bandit);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(60)]
    public void A_layer_hurts_at_its_interval_until_its_time_is_over(int framesPerSecond)
    {
        Add("all", interval: 1);
        // At 4 frames a second these are 19 updates, or 4.75 s, just short of the fifth hurt. The
        // two updates further down reach 5.25 s, which leaves room for rounding in the summed
        // steps.
        for (var i = 0; i < 5 * framesPerSecond - 1; i++)
            poison.update(1f / framesPerSecond);
        Assert.Equal((1, 4), (poison.count, losses.Count));
        for (var i = 0; i < 2; i++) // the last one is due when it ends
            poison.update(1f / framesPerSecond);
        Assert.Equal((0, 5), (poison.count, losses.Count)); // 4 times every second, and the hero's second more
        Assert.All(losses, loss => Assert.Equal(20, loss));
    }

    [Theory]
    [InlineData("all", 3, new[] { 20.0, 20, 20 })]
    [InlineData("first", 1, new[] { 20.0 })]
    [InlineData("first", 3, new[] { 22.0 })] // 5 % more for each further layer
    [InlineData("first", 12, new[] { 29.0 })] // up to 10
    public void Layers_hurt_each_by_itself_or_all_through_the_oldest(string layerType, int layers, double[] expected)
    {
        // Twelve layers count as ten, nine of them further ones: 20 * (1 + 9 * 0.05) = 29. Three
        // give 20 * 1.1 = 22.
        for (var i = 0; i < layers; i++)
            Add(layerType);
        // Passes the interval of 0.5 s once but not twice, so each layer is due a single time.
        poison.update(0.6f);
        Assert.Equal(expected, losses);
        Assert.Equal((Math.Min(layers, 10), $"x{Math.Min(layers, 10)}"), (poison.count, poison.textNode!.label2.Text));
        // After twelve additions this asks for 11 although the count is 10, and one layer must
        // still remain.
        poison.removeDot(layers - 1);
        Assert.Equal(1, poison.count);
    }

    [Fact]
    public void Without_a_weapon_a_weapons_damage_is_none()
    {
        Add("all", "skill1");
        poison.atkRateObj.set("book", 1);
        // The hurt still takes place and is recorded with a loss of 0, so the list is not empty.
        poison.update(1);
        Assert.Equal([0], losses);
    }

    [Fact]
    public void Its_icon_hides_with_the_unit_and_goes_with_a_burst()
    {
        Add("all");
        var (icon, smoke) = (poison.textNode!, poison.sa!);
        bandit.hide();
        Assert.Equal((false, false), (icon.Visible, smoke.visible));
        bandit.show();
        Assert.Equal((true, true), (icon.Visible, smoke.visible));

        var cleared = false;
        poison.clear(anime: true, () => cleared = true);
        // Catches the icon while it is enlarged; 60 frames later the callback has run and size and
        // opacity are back.
        Frames(12);
        Assert.True(icon.ScaleX > 1.5f);
        Frames(60);
        Assert.Equal((true, 1, 1, 0), (cleared, icon.ScaleX, icon.Alpha, poison.count));

        poison.stop();
        Assert.Same(icon, Main.popUnitDotNode());
    }

    [Fact]
    public void An_icon_that_went_while_it_faded_comes_back_whole()
    {
        poison.clear(anime: true);
        Frames(40);
        Assert.True(poison.textNode!.Alpha < 1);
        // Stopping hands the half-faded icon back for reuse, so the next start has to restore its
        // opacity.
        poison.stop();
        poison.start(bandit);
        Assert.Equal(1, poison.textNode!.Alpha);
    }

    private void Add(string layerType, string damageType = DotDamageType.DamageBase, float interval = 0.5f)
    {
        var config = new DotConfig();
        config.initialize(new Dictionary<string, object?> { ["layerType"] = layerType, ["damageType"] = damageType });
        poison.resetDot(new UnitDotCreateObject { dotConfig = config, interval = interval, count = 4, attackRate = 0.2f, sourceUnit = hero });
    }
}
