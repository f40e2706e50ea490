/*
 * Drives the texts that appear over units and reads back the nodes they make. The constructor sets
 * up the field and camera and enters one Fighter, which the tests strike, move, hide or heal.
 * Numbers go through damageTextObject, words through textObject and a hero's speech through
 * dialogueObj. The tests let time pass with Frames or with the speech's own update, then look at
 * the children of the layers under Main.battleNode and Main.battleUINode.
 */
using EducationUI;

namespace Game.Tests.Battle;

/// <summary>Numbers, words and bubbles over units.</summary>
public sealed class UnitTextTests : BattleTest
{
    private readonly Fighter unit;

    public UnitTextTests()
    {
        SetUpField("CommonUI", "EducationUI");
        UIRoot.Instance.AddChild(Main);
        UIAction.battleCamera = BattleCameraRig.Create().Camera;
        Fighter.Have((BattleProperty.SpeedRate, 1));
        Main.battleObject = new BattleObject { mainNode = Main };
        unit = Enter<Fighter>();
        // Position 5 is in sight. The test of a far number moves the unit to 33 and back here, and
        // others add small steps to it.
        unit.xy = new Vector2(5, 0);
    }

    [Fact]
    public void A_number_rises_and_its_place_is_used_again()
    {
        var numbers = Main.battleNode.textUINode;
        unit.damageTextObject.addText("-12", DamageTextType.hurt);
        var text = (UnitTextNode)Assert.Single(numbers.Children);
        Assert.Equal("-12", text.textNode.textNode.damageLabel.Text);
        // Taken before the unit moves, as the expected shift is counted from here: one step of the
        // field is 100 pixels of the text layer.
        var place = text.Position;
        unit.xy += new Vector2(1, 0);
        Frames(30);
        Assert.Equal(place.X + 100, text.Position.X, 0.1f); // it follows the unit
        // 30 and 10 frames have now passed, and the number has left its layer by itself.
        Frames(10);
        Assert.Empty(numbers.Children);

        unit.damageTextObject.addText("爆", DamageTextType.critical, DamageAnimeType.strongCrit, DamageIconType.crit);
        // The second number is the same node as the first, now in another layer. Whatever the rise
        // did to its position and alpha must therefore be undone on reuse, which the next
        // assertion checks.
        Assert.Same(text, Assert.Single(Main.battleNode.critUINode.Children));
        Assert.Equal((new Vector2(0, -80), 1f), (text.textNode.Position - text.Size / 2, text.textNode.Alpha)); // over the bar
        unit.deleteDirty();
        Frames(1);
        Assert.Empty(Main.battleNode.critUINode.Children);
    }

    [Fact]
    public void What_a_number_comes_from_shows_for_its_own_time()
    {
        var texts = unit.damageTextObject;
        texts.addText("1", tag: "sword");
        texts.addText("2", tag: "sword", animeType: (DamageAnimeType)(99)); // without a motion it stays
        // The first "sword" number now also shows its source and outlives the number of the first
        // test, which was gone by frame 40: the tag still finds "1" after 45 frames. By frame 60
        // it finds "2", whose undefined motion 99 has not ended it.
        texts.getTextObject("sword")!.showTextNodeAni3(2, "ui://EducationUI/buff_剑气", "剑");
        Frames(45);
        Assert.Equal("1", texts.getTextObject("sword")!.countText);
        Frames(15);
        Assert.Equal("2", texts.getTextObject("sword")!.countText);
    }

    [Fact]
    public void A_number_far_off_the_screen_shows_when_its_unit_comes_into_sight()
    {
        // At 33 the text still gets its node in the layer, only invisible, so that one frame after
        // the unit's return it can be shown without being added again.
        unit.xy = new Vector2(33, 0);
        unit.damageTextObject.addText("1");
        var text = Assert.Single(Main.battleNode.textUINode.Children);
        Assert.False(text.Visible);
        unit.xy = new Vector2(5, 0);
        Frames(1);
        Assert.True(text.Visible);
    }

    [Fact]
    public void Numbers_of_neighbours_never_print_over_each_other()
    {
        var neighbour = Enter<Fighter>();
        neighbour.xy = unit.xy + new Vector2(0.3f, 0);
        // The neighbour stands 0.3 steps away, which is 30 pixels, so numbers at equal height
        // would overlap. Striking the unit twice also covers two numbers over one unit.
        foreach (var struck in new[] { unit, neighbour, unit })
            struck.damageTextObject.addText("-1200");
        // Each frame is checked because the numbers move, and an overlap could arise in the middle
        // of the motion.
        for (var frame = 0; frame < 20; frame++)
        {
            var areas = Main.battleNode.textUINode.Children.Select(text => ((UnitTextNode)text).PrintedArea).ToList();
            // Empty areas would pass the next check without proving anything, so each must have a
            // real height first.
            Assert.All(areas, area => Assert.True(area.Height > 40));
            // Y grows downwards: the oldest number is the highest, and each ends before the next
            // younger one begins.
            Assert.True(areas[0].FarY <= areas[1].Y && areas[1].FarY <= areas[2].Y);
            Frames(1);
        }
    }

    [Fact]
    public void Healing_and_damage_never_print_over_each_other()
    {
        unit.damageTextObject.addText("-1200", scale: 0.5f, alpha: 0.2f);
        // Long enough for the small, faint number to end, so that its node is free for the healing
        // text.
        Frames(60);
        unit.triggerSkillInterval( // its text is the element that the number has left small and faint
            nameof(UnitHealSkill), "heal", parameters: new() { ["parameters"] = new UnitHurtParameters { targetUnit = unit } });
        unit.damageTextObject.addText("-1200");
        var layers = Main.battleNode;
        for (var frame = 0; frame < 20; frame++)
        {
            // The healing text lies in fgUINode and the damage in textUINode, so both layers are
            // gathered. The order of children across two layers says nothing about height, hence
            // the sort by Y below.
            var seen = layers.fgUINode.Children.Concat(layers.textUINode.Children).OfType<UnitTextNode>().Where(text => text.Visible).ToList();
            Assert.All(seen, text => Assert.Equal(Vector2.One, text.Scale));
            var areas = seen.Select(text => text.PrintedArea).OrderBy(area => area.Y).ToList();
            Assert.Equal(2, areas.Count);
            Assert.True(areas[0].FarY <= areas[1].Y);
            Frames(1);
        }
    }

    [Fact]
    public void Hits_that_follow_at_once_are_one_number()
    {
        Hit(-100, DamageTextType.normal);
        Hit(-20, DamageTextType.normal);
        Hit(-5, DamageTextType.dot);
        Frames(20);
        Hit(-7, DamageTextType.normal);
        var shown = Main.battleNode.textUINode.Children.Cast<UnitTextNode>().ToList();
        // -100 and -20 come in the same frame with the same type and add up to -120. The -5 stays
        // apart because its type is dot, and the -7 because it comes 20 frames later.
        Assert.Equal(["-120", "-5", "-7"], shown.Select(text => text.textNode.textNode.damageLabel.Text));
        Assert.True(shown[2].Scale.X < shown[0].Scale.X); // the small ones don't hide the one that matters

        void Hit(double change, DamageTextType type) =>
            unit.damageTextObject.addHit(change, type, DamageAnimeType.normal, unitScaleX: 1, scale: 1, alpha: 1);
    }

    [Fact]
    public void Numbers_can_be_hidden()
    {
        unit.increaseHideDamage();
        unit.damageTextObject.addText("1");
        var text = Assert.Single(Main.battleNode.textUINode.Children);
        // The number is made even while hidden, and the switch back acts at once, without a frame
        // in between.
        Assert.False(text.Visible);
        unit.decreaseHideDamage();
        Assert.True(text.Visible);
    }

    [Fact]
    public void Healing_tells_how_much()
    {
        unit.healthIns.changeCurrentHealth(-30);
        unit.cure(20);
        // 30 lost and 20 healed leave 10 missing from 1000.
        Assert.Equal(990, unit.healthIns.currentHealth);
        Assert.Equal("+20", ((UnitTextNode)Main.battleNode.textUINode.Children[0]).textNode.textNode.damageLabel1.Text);
    }

    [Fact]
    public void A_word_stays_until_its_time_is_over_or_another_comes()
    {
        var word = unit.textObject;
        word.addText("guard", "格挡", delay: 0.5f);
        Frames(20);
        Assert.True(word.textNode!.Visible);
        word.addText("rage", "狂暴");
        // "guard" has already given way to "rage", so removing it by its own key must not take the
        // new word away.
        word.removeText("guard");
        Frames(60);
        Assert.Equal((true, "狂暴"), (word.textNode.Visible, word.textNode.textNode.textNode.damageLabel1.Text));
        unit.increaseHideUI();
        Assert.False(word.textNode.Visible);
        unit.decreaseHideUI();
        // The same key again replaces the open-ended stay by 0.1 seconds, which 10 frames exceed
        // at 60 frames a second.
        word.addText("rage", "狂暴", delay: 0.1f);
        Frames(10);
        Assert.False(word.textNode.Visible);
    }

    [Theory]
    [InlineData("看剑!", 1.1f)]
    [InlineData("嗯", 1)]
    [InlineData("这一关的头目,听说连轻功都练过,我们还是绕路走吧。", 2)]
    public void The_hero_speaks_as_long_as_it_takes_to_read(string line, float seconds)
    {
        var ends = 0;
        var speech = ((Hero)Units.createHero(new HeroIns())).dialogueObj!;
        speech.startDialogue("...", callBack: () => ends++);
        speech.update(0.1f);
        speech.startDialogue(line, 0.5f, () => ends++);
        // A new line ends the one before it and calls that line's callBack at once, even though
        // the new line still waits out its 0.5 seconds.
        Assert.Equal(1, ends);
        var bubble = Assert.Single(Main.battleUINode.dialogNode.Children);
        speech.update(0.4f);
        Assert.False(bubble.Visible);
        speech.update(0.1f);
        // With 1.1 seconds the bubble is still there after 1.05 and gone after 1.11, so the time
        // is met to within a few hundredths.
        speech.update(seconds - 0.05f);
        Assert.Equal((true, 1), (bubble.Visible, ends));
        speech.update(0.06f);
        Assert.Equal((false, 2), (bubble.Visible, ends));
        speech.stop();
        // Stopping a speech that is already over must not call its callBack a second time.
        Assert.Equal(2, ends);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.5f)]
    [InlineData(0.9f)]
    public void The_hero_s_words_stay_on_the_screen(float place)
    {
        var hero = (Hero)Units.createHero(new HeroIns());
        var speech = hero.dialogueObj!;
        speech.startDialogue("这一关的头目,听说连轻功都练过,我们还是绕路走吧。");
        speech.update(0.1f);
        var bubble = Assert.Single(Main.battleUINode.dialogNode.Children);
        var screen = Main.battleUINode.Width;
        // Moves the hero so that the bubble's foot lands on the wanted part of the screen's width;
        // the pixels are divided by 100 to get steps of the field.
        hero.xy += new Vector2((screen * place - bubble.X) / 100, 0);
        speech.update(0.1f);
        Assert.Equal(screen * place, bubble.X, 0.1f); // its foot stays over him
        // X minus the pivot's share of the width is the left edge. Near a border the foot stays
        // put, so the bubble has to reach further to one side.
        Assert.InRange(bubble.X - bubble.Pivot.X * bubble.Width, 0, screen - bubble.Width);

        hero.textObject.addText("addProperties", "攻击力+335,血量+2.56K", page: "normal");
        var news = hero.textObject.textNode!.PrintedArea;
        Assert.InRange(news.X, 0, screen - news.Width);
    }

    [Fact]
    public void A_bubble_is_no_larger_than_its_words_need()
    {
        var bubble = HeroDialogNode1.CreateInstance()!;
        bubble.setDescLabel("这一关的头目,听说连轻功都练过,我们还是绕路走吧。");
        var large = bubble.Size;
        bubble.setDescLabel("鞋在那儿呢。");
        // The lower bound keeps the words inside the bubble, the upper one proves that it shrank
        // after the long line.
        Assert.InRange(bubble.Width, bubble.dialogLabel.TextWidth, large.X * 0.7f);
        Assert.InRange(bubble.Height, bubble.dialogLabel.TextHeight, large.Y * 0.9f);
        bubble.setDescLabel("这一关的头目,听说连轻功都练过,我们还是绕路走吧。");
        // The size depends on the words alone and not on what the bubble held before.
        Assert.Equal(large, bubble.Size);
    }
}
