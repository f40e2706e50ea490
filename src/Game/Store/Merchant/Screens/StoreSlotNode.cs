using EducationUI;

namespace StoreUI;

/// <summary>A locked slot of the merchant's shelf. Gems open it before its stage.</summary>
public partial class StoreSlotNode
{
    /// <param name="opened">Called when the player has paid for it, so that its item does not count as new.</param>
    public void reload(EducationNode educationNode, StoreDashuSlotData slotData, Action opened)
    {
        Scope.Renew(educationNode);
        var hub = educationNode.mainData;
        btn.costLabel.Text = ObjectConvert.toMPLString(slotData.cost);
        descLabel.Text = LocalizedUtils.Format("达到{0}关解锁", IntConvert.colorString(slotData.stage));
        canUnlockByGem.SelectedIndex = slotData.cost > 0 ? 1 : 0;
        Scope.BindResource(Resource.Gem, () => btn.isEnough.SelectedIndex = CanPay() ? 1 : 0);
        Scope.On(btn.Clicked, () =>
        {
            if (!CanPay())
            {
                educationNode.ResourceNotEnough(Resource.Gem);
                return;
            }

            hub.costResource(Resource.Gem, slotData.cost);
            hub.unlockDashuSlot(slotData);
            opened();
        });

        bool CanPay() => hub.totalShowGem >= slotData.cost;
    }
}
