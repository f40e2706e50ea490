using EducationUI;

namespace TalentUI;

/// <summary>A book on its sect's shelf. It glows while it can be bought; after the purchase it unlocks the next cell.</summary>
public partial class SectBookCellNode
{
    /// <summary>Seconds from the purchase to the cell's animation: meanwhile the book flies to the tab.</summary>
    private const float GainDelay = 0.8f;

    private EducationData educationData = null!;
    private bool needLight;

    /// <summary>Raised when the next book's cell can play its unlock animation.</summary>
    public event Action? gainEvent;

    public BookData bookData { get; private set; } = null!;

    public void reload(EducationNode educationNode, BookData bookData, SectBookCellNode? prevNode)
    {
        Scope.Renew(educationNode);
        (educationData, this.bookData) = (educationNode.mainData, bookData);
        nameLabel.Text = bookData.name;
        node.reload(bookData.config);
        costLabel.Text = ObjectConvert.toMPString(bookData.config.unlockCost);
        Scope.Listen(bookData, it => it.unlockEvent += _ => Scope.After(GainDelay, Celebrate));
        Scope.Listen(educationData, it => it.ungainBookAction += _ => ShowStatus());
        if (prevNode != null)
            Scope.Listen(prevNode, it => it.gainEvent += Wake);
        Scope.BindBadge(
            RedPointKey.SectBook + bookData.id, badge => redPointStatus.SelectedPage = badge.isRedPoint ? "redPoint" : "normal");
        ShowStatus();
        Scope.BindResource(Resource.Contribution, ShowLight);
    }

    protected override void OnCreated()
    {
        Clicked.Add(Open);
        status.Changed.Add(ShowLight);
        unlockAni.SetHook("complete", ShowStatus);
        gainAni.SetHook("unlockNext", () => gainEvent?.Invoke());
        gainAni.SetHook("complete", ShowStatus);
    }

    private void Open()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickSectBookCellBtnNotification);
        PopupManager.Instance.ShowWindow(new SectBookUnlockWindow(bookData));
    }

    private void ShowStatus() => status.SelectedPage = !bookData.IsLocked ? "gained" : bookData.IsNextInSect ? "unlocked" : "locked";

    private void Wake()
    {
        if (!bookData.IsNextInSect)
            return;

        status.SelectedPage = "unlockAni";
        unlockAni.Play();
    }

    private void Celebrate()
    {
        status.SelectedPage = "gainAni";
        gainAni.Play();
        Toast.Show("获得{0}\n{1}", StringConvert.colorString(bookData.name, "#FF6600"), bookData.getPropertyDesc());
    }

    private void ShowLight()
    {
        var canPay = educationData.resourceShowCount(Resource.Contribution) >= bookData.config.unlockCost;
        isEnough.SelectedIndex = canPay ? 1 : 0;
        var lit = status.SelectedPage is "unlockAni" or "gainAni" || status.SelectedPage == "unlocked" && canPay;
        if (lit == needLight)
            return;

        needLight = lit;
        UIAction.stopAllActions(bgLight);
        UIAction.createSequence(bgLight).Append(UITweenConvert.fadeTo(bgLight, lit ? 1 : 0, 1));
    }
}
