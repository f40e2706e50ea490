namespace EducationUI;

/// <summary>Back from a page, the hero tells what he has gained there.</summary>
public partial class EducationUINode
{
    private const float ShownFor = 2;

    private static readonly string[] ShowPropertyList = [BattleProperty.Attack, BattleProperty.Health];

    /// <summary>What he had when the player left the battle.</summary>
    private Dictionary<string, double>? battlePropertySnapShot;

    private void updatePropertySnapShot() => battlePropertySnapShot = mainNode?.battleObject?.hero?.getPropertySnapShot();

    private void onResetBegin() => battlePropertySnapShot = null;

    private void ComeBackToBattle()
    {
        PopupManager.Instance.TriggerPopupOption(true);
        GuideDataHandler.PostNotification("ClickTrainingTabBtnNotification");
        if (battlePropertySnapShot == null || mainNode!.battleObject?.hero is not { } hero)
            return;

        var now = hero.getPropertySnapShot();
        var gains = new List<string>();
        foreach (var name in ShowPropertyList)
        {
            var gain = now[name] - battlePropertySnapShot[name];
            if (Math.Abs(gain) > float.Epsilon)
                gains.Add(BattleProperty.getPropertyDesc(name, gain));
        }

        if (gains.Count > 0)
            hero.textObject.addText("propertyChange", string.Join('，', gains), ShownFor, null, "normal");
    }
}
