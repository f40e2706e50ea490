using TalentUI;

namespace Game.Meta;

/// <summary>Describes a sect book and sells it for Contribution.</summary>
public sealed class SectBookUnlockWindow(BookData bookData) : BattleWindow<SectBookUnlockMainNode, SectBookUnlockNode>
{
    private double Cost => bookData.config.unlockCost;

    private double Stock => educationData.resourceShowCount(Resource.Contribution);

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.iconNode.reload(new SimpleRewardConfig(SimpleRewardType.Book, bookData.id, 1));
        viewNode.nameLabel.Text = bookData.name;
        viewNode.status.SelectedPage = !bookData.IsLocked ? "gained" : bookData.IsNextInSect ? "unlocked" : "locked";
        viewNode.descLabel1.Text = LocalizedUtils.Format("加成:{0}", bookData.getPropertyDesc());
        viewNode.descLabel2.Text = LocalizedUtils.Format(
            "作用:{0}", bookData.status == BookStatus.MaxLevel ? bookData.maxLevelActualDesc : bookData.unlockActualDesc);
        viewNode.isEnough.SelectedIndex = Cost <= Stock ? 1 : 0;
        viewNode.btn.Text = $"{Stock:0}/{Cost:0}";
        viewNode.btn.Clicked.Add(Buy);
    }

    private void Buy()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickSectBookUnlockWindowConfirmBtnNotification);
        if (!bookData.IsNextInSect)
            return;

        if (Cost > Stock)
        {
            educationNode.ResourceNotEnough(Resource.Contribution);
            return;
        }

        educationData.unlockBook(bookData.id);
        educationData.costContribution(Cost);
        educationNode.FlyCopy(viewNode.iconNode, educationNode.uiNode.trainingTabBtn);
        Scale = Vector2.Zero; // hides the window at once, so that only the flying book is visible
        CloseBtnEvent();
    }
}
