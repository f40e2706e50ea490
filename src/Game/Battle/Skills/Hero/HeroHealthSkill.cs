/*
 * Takes a health bar node from mainNode while the skill runs and keeps it current through events:
 * camera moves place it, health changes animate its value, and hideUIChangedEvent switches its
 * visibility. startWithUnit calls the same handlers once itself, so the bar is right before the
 * first event. The shield methods switch a page of the same node, and stop hands the node back.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>
/// The health bar over the hero's head. The edges of the screen turn red when the player's own hero is nearly dead.
/// </summary>
public class HeroHealthSkill : HeroBaseSkill
{
    private const float Reserved = 120;
    private const float Released = 80;
    private const float ShieldHeight = 40;
    private const float ChangeTime = 1 / 6f;
    private const double NearlyDead = 0.2;

    public HeroHealthNode? healthNode { get; private set; }

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        hero.addHeadUIHeight(HeadUIOrder.Health, Reserved);
        healthNode = mainNode.popHeroHealthNode();
        // Without a node nothing is subscribed, which is why the handlers can use healthNode
        // without a null check. The height over his head stays reserved.
        if (healthNode == null)
            return;

        mainNode.battleNode.heroUINode.AddChild(healthNode);
        healthNode.SetPivot(0.5f, 0.5f, asAnchor: true);
        if (hero.isNormal)
            mainNode.DamageTexts.KeptFree.Add(healthNode);
        WithCamera(Place);
        Scope.Listen(hero, it => it.hideUIChangedEvent += OnHideUIChanged);
        Scope.Listen(heroData, it => it.changeHealthEvent += OnHealthChanged);
        Place();
        OnHealthChanged(heroData.currentHealth, 0);
        OnHideUIChanged(hero.hideUI);
    }

    public void showShieldNode() => ShowShield(1);

    public void hideShieldNode() => ShowShield(0);

    public override void stop(bool dispose)
    {
        if (healthNode != null)
        {
            mainNode.DamageTexts.KeptFree.Remove(healthNode);
            healthNode.StopOwnAnimations();
            // Needs healthNode, so it comes before the node is handed back and cleared; the bar
            // goes back with its shield page off.
            hideShieldNode();
            mainNode.pushHeroHealthNode(healthNode);
        }

        healthNode = null;
        hero.removeHeadUIHeight(HeadUIOrder.Health, Released);
        base.stop(dispose);
    }

    private void ShowShield(int page)
    {
        if (healthNode == null)
            return;

        healthNode.hasShieldStatus.SelectedIndex = page;
        // The shield page changes the bar's lift, so it is placed again now instead of at the next
        // camera move.
        Place();
    }

    private void OnHealthChanged(double health, int unused)
    {
        healthNode!.Max = heroData.maxHealth;
        healthNode.AnimateTo(health, ChangeTime, Ease.InOutSine);
        // At a maximum of 500 the warning shows from 100 health downwards. Heroes of other
        // categories leave the page alone, or they would overwrite the warning.
        if (hero.category == HealthUnitCategory.Normal)
            mainNode.warningPage.SelectedPage = hero.active && health <= NearlyDead * heroData.maxHealth ? "warning" : "none";
    }

    /// <summary>His copies show no bar: they often stand where he does, and it would hide his.</summary>
    private void OnHideUIChanged(bool hide) => healthNode!.Visible = !hide && hero.isNormal;

    private void Place()
    {
        if (healthNode is not { Parent: { } layer } bar)
            return;

        var lift = bar.hasShieldStatus.SelectedIndex == 1 ? -ShieldHeight : 0;
        bar.Position = hero.getHeadXY(layer, new Vector2(0, hero.getHeadHeight(HeadUIOrder.Health) + lift));
    }
}
