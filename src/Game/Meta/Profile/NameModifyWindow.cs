/*
 * Lets the player type a new name, checks it and takes the price if there is one. The confirm
 * button, the buy button and the return key all lead to onSubmit, which checks the gems first,
 * then has modifiedName validate and apply the name, and takes payment and closes just after
 * success. A refused name costs nothing and leaves the window open.
 */
using EducationUI;
using SettingUI;

namespace Game.Meta;

/// <summary>The player changes his name: the first time for free, then for gems.</summary>
public sealed class NameModifyWindow : BattleWindow<NameModifyMainNode, NameModifyNode>
{
    private PlayerData Player => educationData.playerData;

    private double Price => Player.nameModifierCost;

    private bool CanPay => Price <= educationData.resourceShowCount(Resource.Gem);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.userNameLabel.Text = Player.showName;
        viewNode.needGem.SelectedIndex = Price > 0 ? 1 : 0;
        viewNode.buyBtn.resourceLabel.Text = $"{Price:0}";
        viewNode.buyBtn.isEnough.SelectedIndex = CanPay ? 1 : 0;
        viewNode.userNameLabel.Submitted.Add(onSubmit);
        viewNode.confirmBtn.Clicked.Add(onSubmit);
        viewNode.buyBtn.Clicked.Add(onSubmit);
    }

    protected override void OnShown()
    {
        base.OnShown();
        OfferName();
        if (Price > 0)
            ShowGems();
    }

    /// <summary>Shows the top bar's gem counter above the darkened background.</summary>
    private void ShowGems()
    {
        // Without a counter the window still works, merely without showing the gems.
        if (BattleResourceNode.CreateInstance() is not { } counter)
            return;

        AddChild(counter);
        counter.reload(educationNode, Resource.Gem);
        counter.btnType.SelectedPage = "normal";
        (counter.Position, counter.Alpha) = (FromRoot(educationNode.topNode.resourceNode2.ToRoot(default)), 0);
        UITweenConvert.fadeTo(counter, 1, 0.5f);
    }

    private void onSubmit()
    {
        if (!Touchable)
            return; // the return key still works while the window closes

        // Read once before the rename, so that the amount taken is the one checked here even if
        // renaming changes nameModifierCost.
        var price = Price;
        if (price > 0 && !CanPay)
        {
            educationNode.ResourceNotEnough(Resource.Gem);
        }
        else if (modifiedName(viewNode.userNameLabel.Text.Trim()))
        {
            if (price > 0)
                educationData.costResource(Resource.Gem, price);
            CloseBtnEvent();
        }
    }

    private bool modifiedName(string name)
    {
        // The name arrives trimmed, so typing spaces around the present name counts as no change.
        // The field is refilled without a toast.
        if (AccountRules.IsBlank(name) || name == Player.showName)
        {
            OfferName();
            return false;
        }

        // A name that breaks both rules gets the bad-word message, as that test comes first; null
        // means accepted.
        var refusal = AccountRules.HasBadWord(name) ? "请换一个合适的名称" : AccountRules.IsTooLong(name) ? "你输入的名称太长了" : null;
        Toast.Show(refusal ?? "修改成功");
        if (refusal != null)
        {
            OfferName();
            return false;
        }

        // The data changes before the interface is refreshed, so that the refresh can show the new
        // name.
        educationData.udpateUserName(name);
        educationNode.updateUserUI();
        return true;
    }

    /// <summary>Fills in the present name and selects it, so that typing replaces it.</summary>
    private void OfferName()
    {
        viewNode.userNameLabel.Text = Player.showName;
        viewNode.userNameLabel.Focus();
        viewNode.userNameLabel.SelectAll();
    }
}
