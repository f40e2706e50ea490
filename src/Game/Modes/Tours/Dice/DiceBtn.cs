/*
 * Keeps the dice button in step with the tour state held by the hub. The reload method renews the
 * scope, subscribes to changes of multiplier, houses, automatic roll and dice count, and then
 * draws once, because the events report later changes only. Both redraw methods read current
 * values from the hub, so it must be assigned before they run.
 */
using EducationUI;

namespace TourUI;

/// <summary>The status of the automatic roll: locked, available, running, stopping.</summary>
public enum TourLongPressStatus { None, Prepare, Stay, StayOver }

/// <summary>The button that throws the dice, with the multiplier beside it.</summary>
public partial class DiceBtn
{
    private EducationData hub = null!;

    public TourLongPressStatus longPressStatus
    {
        get;
        set
        {
            field = value;
            autoPage.SelectedIndex = (int)value;
        }
    }

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        hub = educationNode.mainData;
        Scope.Listen(hub, it =>
        {
            it.changeTourRateEvent += reloadRate;
            it.unlockHouseAction += _ => reloadRate();
        });
        Scope.Listen(hub.tourDataRoot.diceAuto, it => it.statusChangeAction += reloadAuto);
        Scope.Listen(hub.tourEnergyData.basic, it => it.onChangeCountEvent += reloadRate);
        reloadRate();
        reloadAuto();
    }

    private void reloadAuto()
    {
        // Leaves Stay and StayOver alone, so a status event cannot throw a running roll back to
        // Prepare.
        if (hub.tourDataRoot.diceAuto.status == TourDiceAutoStatus.Unlock && longPressStatus == TourLongPressStatus.None)
            longPressStatus = TourLongPressStatus.Prepare;
    }

    private void reloadRate()
    {
        var (rate, max) = (hub.tourDataRoot.rate, hub.MaxTourRate);
        ratePage.SelectedIndex = hub.houseDataRoot.currentHouse >= hub.tourConfigRoot.diceRate.unlockHouse ? 1 : 0;
        rateBtn.rateLabel.Text = $"X{rate}";
        // With a maximum of 1 the multiplier cannot be raised, so X1 is not marked as the highest;
        // 5 of 5 is.
        rateBtn.ratePage.SelectedIndex = max > 1 && rate >= max ? 1 : 0;
    }
}
