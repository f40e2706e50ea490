/*
 * Checks what is drawn around a unit: the sign counter, the warning before a strike, the slowing
 * effect and figures played in its row. The tests need only a field with units on it. They drive
 * the objects by calling update or updateUI with chosen times, so no fight has to run, and then
 * read visibility, text and velocity.
 */
namespace Game.Tests.Battle;

public sealed class UnitMarkTests : BattleTest
{
    public UnitMarkTests() => SetUpField("EducationUI");

    [Fact]
    public void Marks_show_while_there_are_any()
    {
        var unit = Enter<Fighter>(UnitGroup.Hero);
        var sign = unit.signObj!;
        var icon = sign.textNode!;
        Assert.Equal(("hero", false), (icon.page.SelectedPage, icon.Visible));

        unit.addSign(count: 3);
        Assert.Equal(("x3", true), (icon.label2.Text, icon.Visible));
        unit.increaseHideUI();
        Assert.False(icon.Visible);
        // Signs go on being counted while the display is hidden, which is why x4 appears as soon
        // as it returns.
        unit.addSign();
        Assert.False(icon.Visible);
        unit.decreaseHideUI();
        Assert.Equal(("x4", true), (icon.label2.Text, icon.Visible));

        unit.removeSign(4);
        Assert.Equal((UnitSignStatus.Prepare, false), (sign.status, icon.Visible));
        // Deleting the unit gives its icon back, and the next one asked for is that same object.
        unit.deleteDirty();
        Frames(1);
        Assert.Same(icon, Main.popUnitSignNode());
    }

    [Fact]
    public void Only_a_foe_in_sight_is_marked_as_about_to_strike()
    {
        var foe = Enter<Snail>();
        foe.hiddenByState = false;
        foe.warningObject.showWarning(1, 2);
        foe.warningObject.update(0.1f);
        var marks = foe.battleScene.bgEffectNode.childrenArray.OfType<CCSprite>();
        var mark = marks.Single(it => it.frameName == "ui://EducationOtherUI/WarningMark");
        Assert.True(mark.visible);
        var (frame, filling) = (foe.warningObject.bgSprite!, foe.warningObject.barSprite!);
        // The filling must lie exactly on its frame, with the same place, angle and anchor, or the
        // bar would slip out of it.
        Assert.Equal((frame.xy, frame.radian, frame.anchorPoint, true), (filling.xy, filling.radian, filling.anchorPoint, filling.visible));
        foe.hiddenByState = true;
        foe.warningObject.update(0.1f);
        Assert.False(mark.visible);
    }

    [Theory]
    [InlineData(0.5, false)]
    [InlineData(1, true)]
    public void A_slowed_foe_is_fast_again_in_the_end(double rate, bool dies)
    {
        Fighter.Have((BattleProperty.SpeedRate, 1));
        var foe = Enter<Snail>();
        foe.hiddenByState = false;
        foe.foeMoveType = FoeMoveType.Normal;
        foe.updateLinearVelocity(4, MathF.PI);
        var slow = new UnitSpeedObject();
        slow.start(foe);
        slow.start(1, rate);
        foe.addBuff(slow);
        // A speed of 4 towards pi is -4 along X; a rate of 0.5 leaves -2, and a rate of 1 stops
        // him.
        Assert.Equal(-4 * (1 - rate), foe.velocity.X, 0.001);

        slow.update(0.9f);
        Assert.True(slow.sa!.visible);
        // The slowing lasts 1 second and 0.9 have passed. It ends either by the foe's death or by
        // the 0.2 seconds that carry it past its time, and both ways must clean up alike.
        if (dies)
            foe.deathAction!(foe);
        else
            slow.update(0.2f);
        Assert.Equal((-4f, true, null), (foe.velocity.X, slow.deleteLater, slow.sa));
        Assert.Empty(foe.buffs);
        // Neither a late update nor a later death may throw once the slowing has ended; the
        // handler may be gone by then, hence the null check.
        slow.update(1);
        foe.deathAction?.Invoke(foe);
    }

    [Fact]
    public void Figures_in_the_row_play_until_they_are_taken_away()
    {
        var unit = Enter<Fighter>();
        var before = Living.Count();
        var fire = new UnitSaObject();
        fire.start(unit);
        fire.setAnime("eft_book_5", "book1");
        Assert.Equal("book1", fire.sa!.state.Track(0)!.Animation);
        fire.updateUI(40);
        fire.stop();
        // Only the views are compared: stopping has to remove as many as starting the figure
        // added.
        Assert.Equal(before.Views, Living.Count().Views);
    }

    public sealed class Snail : Foe;
}
