/*
 * Enters the battle as SamplePlayer.Mid and checks how the hero, his shadows and his doubles look:
 * which figure each one holds, how opaque it is, what it wears and where it is sorted. Tests about
 * fighting first wait with PlayUntil for Fight.canAttack, because mirrors and wounds are made in a
 * running fight. They compare objects, opacities and slot attachments, not pictures.
 */
namespace Game.Tests.Battle;

public sealed class HeroNodeTests : BattleTest
{
    [Fact]
    public void A_new_shadow_leaves_the_hero_the_figure_that_an_old_one_gave_back()
    {
        EnterAs(SamplePlayer.Mid);
        var shadow = Main.popHeroNode(Hero, "Shadow");
        Hero.parentNode.addChild(shadow);
        var figure = shadow.sa;
        Hero.heroNode.sa!.removeFromParent();
        Main.pushHeroNode(shadow);
        Frames(1);
        // A reload may bring some other figure first, so up to five are tried; if none brings the
        // shadow's old one, the assertion after the loop fails.
        for (var tries = 0; tries < 5 && Hero.heroNode.sa != figure; tries++)
            Hero.heroNode.reloadSa();
        Assert.Same(figure, Hero.heroNode.sa);

        // The shadow that was handed in comes out again, yet the figure must stay a child of the
        // hero's node: a reused shadow may not take back what he now wears.
        Assert.Same(shadow, Main.popHeroNode(Hero, "Shadow"));
        Assert.Same(Hero.heroNode, figure!.parent);
    }

    [Fact]
    public void A_shadow_that_strikes_once_fades_after_half_of_its_strike()
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Fight.canAttack);
        var shadow = (Hero)Hero.createMirror(new()
        {
            pos = Hero.footCenter, category = HealthUnitCategory.ShadowOnlyAtk, fixAtkAniIndex = 1,
        })!;
        PlayUntil(() => shadow.currentState is HeroAttack);
        Frames(3);
        Assert.Equal(Game.Battle.Hero.ShadowOpacity, shadow.sa!.state.Opacity, 0.01f);
        // The pattern also matches when sa is null, so the wait ends on a faded figure as well as
        // on a removed one. HeroAttack must still be running then, which places the fade inside
        // the strike.
        PlayUntil(() => shadow.sa is not { state.Opacity: > 0.3f });
        Assert.True(shadow.currentState is HeroAttack);
    }

    [Fact]
    public void The_spark_of_his_wound_is_in_front_of_him()
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Fight.canAttack && Foes.Count > 0);
        var wound = (UnitHurtSkill)Hero.triggerSkillInterval(nameof(UnitHurtSkill), "test", parameters: new()
        {
            ["parameters"] = new UnitHurtParameters { sourceUnit = Foes[0], targetUnit = Hero },
        })!;
        Assert.True(SortingLayers.PlaceOf(wound.sa!.zLayer) > SortingLayers.PlaceOf(Hero.heroNode.sa!.zLayer));
    }

    [Fact]
    public void His_double_takes_wounds_without_a_number_a_spark_or_a_word()
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Fight.canAttack && Foes.Count > 0);
        var copy = (Hero)Hero.createMirror(new() { category = HealthUnitCategory.AI, pos = Hero.footCenter })!;
        // The hero takes the same blow after his double as a counter-check: it proves that a
        // number, a word and a UnitHurtSkill do appear when they are not held back.
        foreach (var (hurt, shows) in new[] { (copy, false), (Hero, true) })
        {
            var (numbers, health) = (Main.battleNode.textUINode.Children.Count, hurt.healthIns.currentHealth);
            new UnitHurtParameters(UnitHurtType.Skill) { sourceUnit = Foes[0], targetUnit = hurt, change = -1 }.hurt();
            hurt.textObject.addText("book", "落地開花");
            // Health must fall for both, so the double is truly wounded and only the display is
            // missing.
            Assert.True(hurt.healthIns.currentHealth < health);
            Assert.Equal(
                (shows, shows, shows),
                (Main.battleNode.textUINode.Children.Count > numbers, hurt.textObject.visible,
                    hurt.skillManager.getAllSkills(all: true).OfType<UnitHurtSkill>().Any()));
        }
    }

    [Fact]
    public void He_and_his_shadow_wear_his_clothes_also_when_he_leaps_to_the_next_place()
    {
        EnterAs(SamplePlayer.Mid);
        PlayUntil(() => Fight.canAttack);
        var before = ClothesOf(Hero.heroNode.sa!);
        // A missing slot or an empty one gives null, and two lists of nulls would be equal, so
        // nulls are ruled out before anything is compared.
        Assert.DoesNotContain(null, before);
        Assert.Equal(before, ClothesOf(((Hero)Hero.createMirror(new() { category = HealthUnitCategory.AIOnlyAtk })!).sa!));
        Hero.enterChangeBgState();
        PlayUntil(() => !Hero.visible);
        Assert.Contains(
            Main.battleScene.heroNode.childrenArray.OfType<SkeletonAnimation>(), figure => figure.visible && ClothesOf(figure).SequenceEqual(before));

        static List<string?> ClothesOf(SkeletonAnimation figure) =>
            [.. new[] { "hat", "cloth", "bootL" }.Select(slot => figure.state.FindSlot(slot)?.Attachment)];
    }
}
