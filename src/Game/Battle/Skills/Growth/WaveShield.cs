/*
 * Absorbs damage from a strength that is refilled at each wave start and emptied when the battle
 * stops. All changes of strength go through Set, which compares the old value with the new one to
 * start the raising or fading animation and then refreshes the bar. Block lowers the strength from
 * the hero's hurtBeforeAction, and Update has to run with the frame time so that the figure is
 * hidden after its fade.
 */
namespace Game.Battle;

/// <summary>
/// A shield that takes hits instead of the hero and is renewed in each wave. Its bar is shown over his health bar.
/// </summary>
public sealed class WaveShield
{
    private static readonly string[] Raising = ["skill1", "skill2"];
    private static readonly string[] Blocking = ["skill3", "skill2"];

    private readonly GrowthSkill skill;
    private double full;
    private float fadeLeft;

    /// <param name="skill">The skill that provides the figure and calls <see cref="Update"/>.</param>
    /// <param name="share">The shield's strength as a share of the hero's maximum health.</param>
    public WaveShield(GrowthSkill skill, Scope scope, Func<double> share)
    {
        this.skill = skill;
        skill.AddSa("eft_skill_58", "skill2");
        scope.Listen(skill.battleObject, it =>
        {
            // The assignment to full comes before Set runs, so the bar is measured against this
            // wave's strength.
            it.waveStartEvent += () => Set(full = share() * skill.heroData.maxHealth);
            it.battleStopEvent += () => Set(0);
        });
        scope.Listen(skill.hero.healthIns, it => it.hurtBeforeAction += Block);
        scope.Defer(() => Display?.hideShieldNode());
        var shields = skill.hero.shields;
        shields.Add(this);
        scope.Defer(() => shields.Remove(this));
    }

    public double Left { get; private set; }

    private HeroHealthSkill? Display => skill.hero.skillManager.getSkillByTag(Tag.HealthDisplay) as HeroHealthSkill;

    public void Update(float dt)
    {
        if (skill.visible && Left <= 0 && (fadeLeft -= dt) <= 0)
            skill.visible = false;
    }

    private void Block(UnitHurtParameters hit)
    {
        if (Left <= 0 || hit.realChange == 0)
            return;

        // With 30 left and a realChange of -50, 30 is absorbed and Set(0) drops the shield.
        var absorbed = Math.Min(Left, Math.Abs(hit.realChange));
        hit.changeReal(absorbed);
        skill.sa?.runSeriesAnimationAsINode(Blocking);
        skill.textObject.addText(skill.tag, LocalizedUtils.StringForKey("我挡"), 0.75f);
        Set(Left - absorbed);
    }

    private void Set(double left)
    {
        // Read before Left is overwritten: only a change between standing and broken animates, so
        // refilling a standing shield just updates the bar.
        var stood = Left > 0;
        Left = left;
        if (left > 0 && !stood)
        {
            skill.visible = true;
            skill.sa?.runSeriesAnimationAsINode(Raising);
            Display?.showShieldNode();
        }
        else if (left <= 0 && stood)
        {
            if (skill.sa != null)
                INodeAction.stopAllActions(skill.sa);
            fadeLeft = SkeletonAnimation.SetAnimation(skill.sa, "skill4");
            Display?.hideShieldNode();
        }

        if (Display?.healthNode?.shieldNode is not { } bar)
            return;

        bar.textlabel.Text = ObjectConvert.toMPLString(Math.Round(left));
        bar.Max = 100;
        // With 50 left of 200 the bar shows 25. An empty shield skips the division, as full is
        // still 0 before the first wave.
        bar.Value = left > 0 ? left / full * 100 : 0;
    }
}
