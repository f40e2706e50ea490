/*
 * Buys levels with scrolls or gems through the window and watches reached levels light up. The
 * constructor enters the game for each test. The tests then set the level, scrolls and gems they
 * need before opening the window, and read the outcome from Fist and the resource counts.
 */
using EquipmentUI;

namespace Game.Tests.Meta;

/// <summary>Buying levels of proficiency, and seeing those that were reached.</summary>
public sealed class ProficiencyWindowTests : GameTest
{
    public ProficiencyWindowTests() => EnterAs(SamplePlayer.Mid);

    private WeaponData Fist => Hub.weaponDataRoot!.getData(WeaponCategory.Fist)!;

    /// <summary>
    /// A level costs one scroll or 50 gems. Eight scrolls do not cover nine levels, so the second
    /// row pays 9 * 50 = 450 gems and keeps them all; nine scrolls do, so the third pays no gems.
    /// </summary>
    [Theory]
    [InlineData(11, 0, 10, 500, 0)]
    [InlineData(9, 8, 9, 450, 0)]
    [InlineData(9, 9, 9, 0, 9)]
    public void Ten_levels_cost_only_those_that_are_left(int left, int scrolls, int gained, int gemsPaid, int scrollsPaid)
    {
        Hub.addWeaponLevel(Fist, Fist.config.maxLevel - left - Fist.level);
        // Marks the levels as viewed, so the window has none left to light up.
        Hub.viewWeaponLevel(Fist);
        // Adds the difference, which may be negative, so that exactly the wanted number is held.
        Hub.addResource(Resource.WeaponExpJuan, scrolls - Hub.resourceCount(Resource.WeaponExpJuan));
        Give("gem", 1000);
        var view = Open(new WeaponLevelInfoWindow(Fist)).viewNode;
        var (level, gems) = (Fist.level, Hub.resourceCount(Resource.Gem));

        var button = new[] { view.levelUp10Btn, view.levelUp10Btn2 }.Single(static button => button.Visible);
        // In the first row one level and 500 gems remain after this tap, so a second purchase
        // would show in both checks.
        Tap(button);
        if (button.Visible)
            Tap(button); // a double click buys them once

        Assert.Equal(level + gained, Fist.level);
        Assert.Equal(
            (gems - gemsPaid, scrolls - scrollsPaid), (Hub.resourceCount(Resource.Gem), Hub.resourceCount(Resource.WeaponExpJuan)));
    }

    [Fact]
    public void Fast_taps_that_use_up_the_scrolls_pay_no_gems()
    {
        Hub.addResource(Resource.WeaponExpJuan, 2 - Hub.resourceCount(Resource.WeaponExpJuan));
        Give("gem", 1000);
        var view = Open(new WeaponLevelInfoWindow(Fist)).viewNode;
        var (level, gems) = (Fist.level, Hub.resourceCount(Resource.Gem));
        // Two taps use the two scrolls. The other three hit the gem button that now lies under the
        // finger and must do nothing.
        for (var taps = 0; taps < 5; taps++)
            Tap(taps < 2 ? view.levelUpBtn2 : view.levelUpBtn); // one takes the other's place
        Assert.Equal((level + 2, gems), (Fist.level, Hub.resourceCount(Resource.Gem)));

        Play(1);
        // After a pause both quick taps count, at 50 gems each.
        Tap(view.levelUpBtn);
        Tap(view.levelUpBtn);
        Assert.Equal((level + 4, gems - 100), (Fist.level, Hub.resourceCount(Resource.Gem)));
    }

    [Fact]
    public void New_levels_light_up_in_turn_and_a_tap_finishes_them()
    {
        var seen = Fist.level;
        Hub.addWeaponLevel(Fist, 12);
        var view = Open(new WeaponLevelInfoWindow(Fist)).viewNode;
        // The levels count as viewed as soon as the window opens, although their cells are still
        // to light up.
        Assert.Equal(seen + 12, Fist.viewedLevel);

        PlayUntil(() => Lit() == seen + 1);
        Tap(view.skillDescLabel);
        Assert.Equal(seen + 12, Lit());

        int Lit() => view.list.Children.OfType<WeaponLevelInfoCellNode>().Count(static cell => cell.claimed.SelectedIndex == 1);
    }
}
