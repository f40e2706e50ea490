/*
 * Checks a fighter on a real battlefield, through requests that several callers make at once, its
 * facing, its property sums, its limits of movement and its contacts. The constructor sets up the
 * field, the property base values and the battle object before it enters the Puppet that the tests
 * share as their subject. Callbacks write into the list heard, so a test can compare how often and
 * in which order changes were reported. Frames lets game time pass where an effect needs it, at 60
 * frames a second.
 */
namespace Game.Tests.Battle;

/// <summary>
/// What several callers can change about a fighter at once, where he faces and stands, and the displays over his head.
/// </summary>
public sealed class HealthUnitTests : BattleTest
{
    private readonly Puppet unit;
    private readonly List<string> heard = [];

    public HealthUnitTests()
    {
        SetUpField();
        // Tests below start from these values: a speed rate of 1 and a critical chance of 0.1.
        Fighter.Have((BattleProperty.SpeedRate, 1), (BattleProperty.CritChance, 0.1));
        Main.battleObject = new BattleObject { mainNode = Main };
        unit = Enter<Puppet>();
    }

    [Fact]
    public void Protection_lasts_until_the_last_who_wanted_it()
    {
        unit.invincibleChangedEvent += now => heard.Add($"invincible {now}");
        // The count goes 1, 2, 1, 0, and the event is raised only where it leaves or reaches 0.
        // That is why four changes are heard as two.
        unit.invincibleCount++;
        unit.invincibleCount++;
        unit.invincibleCount--;
        Assert.True(unit.invincible);
        unit.invincibleCount--;
        Assert.Equal(["invincible True", "invincible False"], heard);

        // airByState is a flag that adds one to the count however often it is set. With the
        // separate increase the count is 2, and clearing the flag takes back just its own share.
        unit.airByState = true;
        unit.airByState = true;
        unit.airCount++;
        unit.airByState = false;
        Assert.Equal((true, 1), (unit.isAir, unit.airCount));

        // Names are counted: fire was added twice, so it needs two removals before ice takes over.
        unit.addHurtImpactAnime("fire");
        unit.addHurtImpactAnime("ice");
        unit.addHurtImpactAnime("fire");
        unit.removeHurtImpactAnime("fire");
        Assert.Equal("fire", unit.getHurtImpactAnime());
        unit.removeHurtImpactAnime("fire");
        Assert.Equal("ice", unit.getHurtImpactAnime());
    }

    [Fact]
    public void Its_figure_stands_still_until_the_last_pause_is_over()
    {
        unit.pause(); // as for a breakthrough, in which the player opens and closes a window
        // The game's pause lies on top of the unit's own, so its end must not set the figure
        // moving. Only the unit's own resume brings the time scale from 0 back to 1.
        Main.increasePauseCount();
        Main.decreasePauseCount();
        Assert.Equal((true, 0), (unit.paused, unit.timeScale));
        unit.resume();
        Assert.Equal((false, 1), (unit.paused, unit.timeScale));
    }

    [Fact]
    public void A_hidden_unit_takes_along_what_belongs_to_it()
    {
        var light = CCNode.node();
        unit.addHiddenNode(light);
        // Setting the state twice counts once, and increaseHidden adds a second reason. Clearing
        // the state therefore leaves the unit hidden, unassailable and its light dark until
        // decreaseHidden.
        unit.hiddenByState = true;
        unit.hiddenByState = true;
        unit.increaseHidden();
        unit.hiddenByState = false;
        Assert.Equal((true, false, false), (unit.isHidden, unit.assailable, light.visible));
        unit.decreaseHidden();
        Assert.Equal((false, true, true), (unit.isHidden, unit.assailable, light.visible));
        // Three frames of 1/60 second make 0.05: showTime runs from the moment the unit appeared
        // again.
        Frames(3);
        Assert.Equal(0.05f, unit.showTime, 0.001f);

        // Unlike the hidden count above, hide also turns off the unit's own visibility and the
        // displays over its head; show undoes all three.
        unit.hide();
        Assert.Equal((false, true, true), (unit.visible, unit.isHidden, unit.hideUI));
        unit.show();
        Assert.Equal((true, false, false), (unit.visible, unit.isHidden, unit.hideUI));
    }

    [Fact]
    public void What_stands_over_the_head_makes_room()
    {
        unit.changeHeadUIEvent += () => heard.Add("moved");
        // Text starts at 60 and is pushed up by the 80 that Buff takes, to 140, while Buff itself
        // sits in the middle of its 80, at 40. The repeated request with 500 does not change the
        // height.
        Assert.Equal(60, unit.getHeadHeight(HeadUIOrder.Text));
        unit.addHeadUIHeight(HeadUIOrder.Buff, 80);
        unit.addHeadUIHeight(HeadUIOrder.Buff, 500);
        Assert.Equal((40, 140), (unit.getHeadHeight(HeadUIOrder.Buff), unit.getHeadHeight(HeadUIOrder.Text)));
        unit.removeHeadUIHeight(HeadUIOrder.Buff, 80);
        // After as many removals as requests the heights are back at their start. Four calls moved
        // the displays only twice, once up and once down.
        unit.removeHeadUIHeight(HeadUIOrder.Buff, 80);
        Assert.Equal((0, 60, 2), (unit.getHeadHeight(HeadUIOrder.Buff), unit.getHeadHeight(HeadUIOrder.Text), heard.Count));
    }

    [Fact]
    public void Only_the_most_important_counter_shows()
    {
        UIObject shield = new Graph(), blade = new Graph(), laterBlade = new Graph();
        // Weapon outranks Shield, and among equals the last one added is shown.
        unit.addHeadNode(shield, HeadUIPriority.Shield);
        unit.addHeadNode(blade, HeadUIPriority.Weapon);
        unit.addHeadNode(laterBlade, HeadUIPriority.Weapon);
        Assert.Equal((false, false, true), (shield.Visible, blade.Visible, laterBlade.Visible));
        unit.removeHeadNode(laterBlade, HeadUIPriority.Weapon);
        // With laterBlade gone it would be the turn of blade, but the hidden displays keep it
        // invisible. It still counts as present, so hasExtraHeadUI stays true.
        unit.increaseHideUI();
        Assert.Equal((false, true), (blade.Visible, unit.hasExtraHeadUI));
        unit.decreaseHideUI();
        // Once the displays are allowed again and no weapon is left, the shield moves up by
        // itself.
        unit.removeHeadNode(blade, HeadUIPriority.Weapon);
        Assert.True(shield.Visible);
    }

    [Fact]
    public void The_health_bar_stays_for_a_while_after_a_hit()
    {
        var bar = new Graph();
        // A node is hidden as soon as it is handed over, until something asks for it.
        unit.showObj!.setNode(bar);
        Assert.False(bar.Visible);
        unit.showObj.showStay();
        Frames(60);
        // Starts the waiting time afresh. The bar is still there 85 frames after this call, which
        // is 145 after the first, and gone 95 frames after it.
        unit.showObj.showStay();
        Frames(85);
        Assert.True(bar.Visible);
        Frames(10);
        Assert.False(bar.Visible);
        // A request to show the bar gives way to hidden displays, whichever display is meant.
        unit.showObj.show();
        unit.increaseHideUI();
        Assert.False(bar.Visible);
    }

    /// <summary>Faces by the sides that a figure has; angles in eighths of a turn.</summary>
    [Theory]
    [InlineData(UnitFaceType.none, 3, UnitFace.LeftUp, "idle", -1)]
    [InlineData(UnitFaceType.none, 4, UnitFace.Left, "idle", -1)]
    [InlineData(UnitFaceType.none, 0.5, UnitFace.Right, "idle", 1)] // on the border the first one of the list counts
    [InlineData(UnitFaceType.none, 7, UnitFace.RightDown, "idle", 1)]
    [InlineData(UnitFaceType.hero8face, 3, UnitFace.LeftUp, "5_idle", -1)]
    [InlineData(UnitFaceType.hero8face, -2, UnitFace.Down, "1_idle", 1)]
    [InlineData(UnitFaceType.foe2face, 0, UnitFace.Down, "1_idle", 1)]
    [InlineData(UnitFaceType.foe2face, 3, UnitFace.Up, "2_idle", 1)]
    public void A_figure_shows_its_nearest_side(UnitFaceType sides, double eighths, int face, string animation, float scaleX)
    {
        // The sides must be chosen before startFace, and clearing the face makes sure that the one
        // compared comes from the angle. Three eighths are 135 degrees: with eight sides that is
        // LeftUp, drawn as animation 5 and mirrored, with two sides it is Up, animation 2,
        // unmirrored.
        unit.Sides = sides;
        unit.startFace();
        unit.face = UnitFace.None;
        unit.updateFaceRadian((float)(eighths * Math.PI / 4));
        Assert.Equal((face, animation, scaleX), (unit.face, unit.getAnimeByFace("idle"), unit.scaleX));
    }

    [Fact]
    public void It_turns_by_the_shorter_way()
    {
        // From -3 up to 2 it would be 5 radians, but down to 2 - 2π, the same direction, only
        // about 1.28. So the angle falls, by π/60 in each frame.
        unit.updateFaceRadian(-3);
        for (var i = 0; i < 10; i++)
        {
            // Asked for again in every round, because a request serves for one frame only.
            unit.setTargetFaceRadian(2);
            Frames(1);
        }

        Assert.Equal(-3 - MathF.PI / 6 + MathF.Tau, unit.faceRadian, 0.001f); // half a turn in a second, over the seam
        Frames(5);
        Assert.Equal(-3 - MathF.PI / 6 + MathF.Tau, unit.faceRadian, 0.001f); // no further unless asked again
    }

    [Fact]
    public void Properties_are_shares_of_many()
    {
        unit.changePropertyEvent += (key, _, extra) => heard.Add($"{key} {extra}");
        // The speed of 2 is multiplied by the speed rate, which the mud lowers from 1 to 0.5, so
        // the unit moves at 1.
        unit.updateLinearVelocity(2, 0f);
        unit.changeSpeedObj("mud", -0.5);
        Assert.Equal(1, unit.velocity.X);
        // The rate is now 1 - 0.5 + 2 = 2.5, and an extra rate of 1 leaves the boots' share as it
        // is. That call still reports a change, the one marked True.
        unit.setPropertyValue(BattleProperty.SpeedRate, "boots", 2, source: BattlePropertySource.Education);
        unit.setPropertyExtraRate(BattleProperty.SpeedRate, "boots", 1);
        Assert.Equal(2.5f, unit.speedRateByProperty);
        // Leaves out what came from Education, here the boots, and falls back to 0.5. The second
        // call changes nothing and is not heard.
        unit.changePropertyToNoEducation();
        unit.changePropertyToNoEducation();
        Assert.Equal(0.5f, unit.speedRateByProperty);
        Assert.Equal(["speedRate False", "speedRate False", "speedRate True", "speedRate False"], heard);

        unit.setPropertyValue(BattleProperty.CritChance, "book", 1); // it has no such property
        Assert.Equal(0.1, unit.critChance);
    }

    /// <summary>Each rate of a kind is a power of ten, so that the sum tells which of them counted.</summary>
    [Theory]
    [InlineData(new[] { UnitHurtType.Skill }, new UnitHurtSource[0], 1, 1)]
    [InlineData(new[] { UnitHurtType.Skill, UnitHurtType.SwordSkill }, new[] { UnitHurtSource.SwordSkill3 }, 1111, 1001)]
    [InlineData(new[] { UnitHurtType.Skill, UnitHurtType.SwordSkill }, new[] { UnitHurtSource.BladeSkill3 }, 11, 1)]
    [InlineData(new[] { UnitHurtType.Skill, UnitHurtType.FistSkill, UnitHurtType.SwordSkill }, new[] { UnitHurtSource.SwordSkill3 }, 1, 1)]
    [InlineData(new[] { UnitHurtType.Hitfly, UnitHurtType.Normal }, new[] { UnitHurtSource.StickNormal }, 22, 0)]
    [InlineData(new[] { UnitHurtType.Normal }, new[] { UnitHurtSource.StickNormal }, 33, 0)]
    [InlineData(new[] { UnitHurtType.Effect }, new[] { UnitHurtSource.StickNormal }, 0, 0)]
    public void Each_kind_of_hit_has_rates_of_its_own(UnitHurtType[] types, UnitHurtSource[] sources, double rate, double independentRate)
    {
        // Set after the unit has entered, and still counted when the rates are asked for. A sword
        // skill from SwordSkill3 adds 1 + 10 + 100 + 1000 = 1111, while BladeSkill3 adds nothing
        // to a sword's 1 + 10. If FistSkill stands before SwordSkill, the sword's rates drop out.
        // Hitfly with Normal counts as Hitfly: 2 + 20 = 22 rather than 3 + 30.
        Fighter.Have(
            (BattleProperty.SkillDamageRate, 1), (BattleProperty.SwordDamageRate, 10), (BattleProperty.SwordSkill3DamageRate, 100),
            (BattleProperty.Skill3DamageRate, 1000), (BattleProperty.IndependentSkillDamageRate, 1),
            (BattleProperty.IndependentSwordSkill3DamageRate, 1000), (BattleProperty.HitFlyDamage, 2),
            (BattleProperty.StickHitflyDamageRate, 20), (BattleProperty.NormalDamageRate, 3), (BattleProperty.StickNormalDamageRate, 30));
        var hit = new UnitHurtParameters(types);
        foreach (var source in sources)
            hit.addHurtSource(source);
        Assert.Equal((rate, independentRate), (unit.getDamageRate(hit), unit.getIndependentDamageRate(hit)));
    }

    [Fact]
    public void It_stays_between_the_walls()
    {
        unit.addMoveRect(new Rect(0, 0, 10, 4));
        unit.movePosition(new Vector2(50, -9));
        Assert.Equal(new Vector2(10 - 0.3f, 0.1f), unit.xy); // 0.3 of its width and a tenth from the wall
        // A point inside the walls comes back unchanged, whatever the angle.
        Assert.Equal(new Vector2(5, 2), unit.getMovePositionByRadian(new Vector2(5, 2), 1));
        Near(new Vector2(9.7f, 2), unit.getMovePositionByRadian(new Vector2(14, 2), 0));
        // The upper limit is 4 - 0.1 = 3.9, so the point must come down by 1.1. At 45 degrees that
        // takes 1.1 off x as well, giving 8.9, where plain clamping would give 9.7.
        Near(new Vector2(8.9f, 3.9f), unit.getMovePositionByRadian(new Vector2(10, 5), MathF.PI / 4)); // back along its way

        unit.addMoveRect(new Rect(2, 0, 0.2f, 4));
        Assert.Equal(2.2f - 0.3f, unit.getMovePositionX(7), 0.001f); // too narrow: the far wall counts
        // In the air the walls do not count, so the point is returned as it came.
        unit.xyType = UnitXYType.Air;
        Assert.Equal(new Vector2(50, 9), unit.getMovePosition(new Vector2(50, 9)));
    }

    [Fact]
    public void Blows_reach_whom_they_can()
    {
        var other = Enter<Puppet>(UnitGroup.Hero);
        // The centres are 1.04 apart, and getTargetX below returns only 0.04: the unit needs to
        // move just the part by which the distance exceeds 1.
        other.xy = new Vector2(1.04f, 0);
        Assert.True(unit.canTriggerAttack(other));
        Assert.True(unit.isFrontTarget(other) && !other.isFrontTarget(unit));
        Assert.True(other.isBackToTarget(unit) && !unit.isBackToTarget(other)); // both look to the right
        Assert.Equal(0.04f, unit.getTargetX(9, other), 0.001f);
        // Straight above the unit the blow still lands, unless an angle of 60 narrows it to what
        // is in front.
        other.xy = new Vector2(0, 1.04f);
        Assert.True(unit.canTriggerAttack(other) && !unit.canTriggerAttack(other, angle: 60));
        other.xy = new Vector2(3, 0);
        Assert.False(unit.canTriggerAttack(other));
        // A range of 2.5 reaches a unit whose centre is 3 away, so the range is not measured from
        // centre to centre.
        Assert.True(unit.canTriggerAttack(other, range: 2.5f, abs: true) && !unit.canTriggerAttack(other, range: 0.5f, abs: true));
    }

    [Fact]
    public void Who_leaves_the_field_touches_nobody_any_more()
    {
        var first = Enter<Puppet>(UnitGroup.Hero);
        var second = Enter<Puppet>(UnitGroup.Hero);
        unit.beginContact(first);
        unit.beginContact(second);
        // This one joins the default group and is ignored, as the Puppet's contactUnitGroup
        // accepts heroes only.
        unit.beginContact(Enter<Puppet>());
        Assert.Equal([first, second], unit.contactUnits);
        // No endContact is called for the first unit; leaving the field must be enough to take it
        // off the list.
        first.deleteDirty();
        Frames(1);
        Assert.Equal([second], unit.contactUnits);
        unit.endContact(second);
        // The end of a contact must leave no callback behind on the other unit either.
        Assert.Null(second.pushAction);
    }

    [Fact]
    public void Marks_and_poison_can_be_cleared_in_part()
    {
        unit.addSignAction = (_, meant, count, source) => heard.Add($"{meant} {count} {(int)source}");
        unit.addSign(2, 5, SignSource.Dodge);
        // Half of 5 is 2.5, of which whole signs are taken: 2 go and 3 stay.
        unit.clearSign(0.5f);
        Assert.Equal(3, unit.signObj!.count);
        Assert.Equal(["2 5 2"], heard);

        var poison = new Dictionary<string, UnitDotCreateObject> { ["toad"] = new() { key = "toad", sourceUnit = unit, interval = 9, count = 9 } };
        // Four doses of one poison share a single dot object, and the two buffs are the sign and
        // this poison. Clearing half leaves two doses in it.
        unit.triggerDotsByCount(poison, 4);
        Assert.Equal((2, 1), (unit.buffs.Count, unit.dotObjList.Count));
        unit.clearDot(0.5f);
        Assert.Equal(2, unit.dotObjList[0].createObjs.Count);

        unit.clearBuff();
        Assert.Equal((0, false, false), (unit.buffs.Count, unit.isDot, unit.hasBuffUI));
        // While buffs are ignored, neither sign nor poison arrives, and the sign's callback is not
        // called either: heard keeps its single entry.
        unit.ignoreBuffObj.result = true;
        unit.addSign();
        unit.triggerDots(poison);
        Assert.Equal((0, 1), (unit.buffs.Count, heard.Count));
    }

    [Fact]
    public void A_unit_leaves_nothing_behind()
    {
        // One unit has come and gone before the count is taken, so whatever is made once and then
        // kept is already in it. Only what grows with every further unit can make the test fail.
        unit.deleteDirty();
        Frames(1);
        var before = Living.Count();
        for (var i = 0; i < 3; i++)
        {
            var made = Enter<Puppet>();
            made.addSign();
            made.damageTextObject.addText("12");
            made.textObject.addText("key", "word");
            Frames(2);
            made.deleteDirty();
            Frames(1);
        }

        Assert.Equal(before, Living.Count());
    }

    private static void Near(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.001f, $"{actual} instead of {expected}");

    /// <summary>One unit wide, two high.</summary>
    public sealed class Puppet : Fighter
    {
        /// <summary>
        /// Read through unitFaceType, so a change needs startFace afterwards, as in the test of the
        /// sides.
        /// </summary>
        public UnitFaceType Sides { get; set; }

        public override UnitFaceType unitFaceType => Sides;

        public override int contactUnitGroup => UnitGroup.Hero;

        public override bool supportShadow => true;

        protected override void createNode()
        {
            base.createNode();
            // Comes after the base call, since node must exist first. Movement limits and reach in
            // the tests are worked out from this size.
            node.size = new Vector2(1, 2);
        }
    }
}
