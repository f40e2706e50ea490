/*
 * Listens to changes of the hero's attack, maximum health and current health, and shows them in a
 * single text node taken from the main node's stack. The handlers lead to Show, which replaces the
 * text, puts it over the head and starts a new rise. enableUpdate hides the node when its time is
 * up, and stop gives it back. Without a node the handlers still run but show nothing.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>Shows gains and losses of attack and health as a text that rises over the hero's head.</summary>
public class HeroAdventureEffect : HeroBaseSkill
{
    private const float Rise = 200;
    private const float RiseTime = 1.5f;

    private WeaponEffectNode? effectNode;
    private Tween? rising;
    private float delay;
    private float currentDelay;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        delay = currentDelay = 0;
        Scope.Listen(heroData, it =>
        {
            it.additionAttackChangedEvent += OnAttack;
            it.additionAttackRateChangedEvent += OnAttack;
            it.additionHealthRateChangedEvent += OnMaxHealth;
            it.changeCurrentHealthEvent += OnHealth;
        });
        effectNode = mainNode.popGObject<WeaponEffectNode>(GObjectStack.WeaponEffectNodeId);
        if (effectNode == null)
            return;

        mainNode.battleNode.fgUINode.AddChild(effectNode);
        effectNode.SetPivot(0.5f, 0.5f, asAnchor: true);
        effectNode.Visible = false;
    }

    public override void enableUpdate(float dt)
    {
        currentDelay += dt;
        if (effectNode is { Visible: true } && currentDelay >= delay)
            effectNode.Visible = false;
    }

    /// <summary>
    /// The tween is stopped before the node goes back to the stack, because it would otherwise go
    /// on moving a node that may be in use elsewhere.
    /// </summary>
    public override void stop(bool dispose)
    {
        rising?.Stop();
        mainNode.pushGObject(effectNode, GObjectStack.WeaponEffectNodeId);
        effectNode = null;
        base.stop(dispose);
    }

    private void OnAttack(double change, bool show) => Show("攻击{0}", change, show);

    private void OnMaxHealth(double change, bool show) => Show("血量上限{0}", change, show);

    private void OnHealth(double change, bool show) => Show(change > 0 ? "恢复血量{0}" : "损失血量{0}", change, show);

    private void Show(string format, double change, bool show)
    {
        // A node that is in no layer has no place to be shown, so the change is dropped.
        if (!show || effectNode is not { Parent: { } layer } text)
            return;

        text.damageLabel.Text = LocalizedUtils.StringForKey(format).Replace("{0}", ObjectConvert.toMPNString(change));
        text.Visible = true;
        text.Position = hero.getHeadXY(layer);
        // Two tweens would otherwise pull the same node to different places.
        rising?.Stop();
        rising = UITweenConvert.moveTo(text, text.Position - new Vector2(0, Rise), RiseTime);
        // Restarts the time: if a second change comes 1 s after the first, the node is hidden 1.5
        // s after the second, so 2.5 s after the first.
        currentDelay = 0;
        delay = Math.Max(delay, RiseTime);
    }
}
