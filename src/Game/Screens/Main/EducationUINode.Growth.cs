namespace EducationUI;

/// <summary>Shows how the hero's attack and health have changed when the player returns from a page.</summary>
public partial class EducationUINode
{
    private const float ShownFor = 2;

    /// <summary>The values when the player left the battle.</summary>
    private Dictionary<string, double>? battlePropertySnapShot;

    private void updatePropertySnapShot() => battlePropertySnapShot = mainNode?.battleObject?.hero is { } hero ? Values(hero) : null;

    private void onResetBegin() => battlePropertySnapShot = null;

    /// <summary>The fight may go on behind the page: what only holds for a moment there is no change.</summary>
    private static Dictionary<string, double> Values(Hero hero) => hero.AsFresh(hero.getPropertySnapShot);

    private void ComeBackToBattle()
    {
        PopupManager.Instance.TriggerPopupOption(true);
        GuideDataHandler.PostNotification("ClickTrainingTabBtnNotification");
        if (battlePropertySnapShot == null || mainNode!.battleObject?.hero is not { } hero)
            return;

        var now = Values(hero);
        var changes = BattleProperty.getPropertyDesc(
            BattleProperty.AttackAndHealth.ToDictionary(static key => key, key => now[key] - battlePropertySnapShot[key]));
        if (changes.Length > 0)
            hero.textObject.addText("propertyChange", changes, ShownFor, null, "normal");
    }
}
