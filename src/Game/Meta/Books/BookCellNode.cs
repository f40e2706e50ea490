/*
 * Shows one book and sells its next step. reload binds the cell to a book, and the book's
 * updateUIEvent then redraws it through reloadView, while a change of Focus only refreshes the
 * mark for whether the player can pay. A tap on the button goes to LearnOrRaise, which pays first
 * and then learns or upgrades the book through EducationData.
 */
using EducationUI;

namespace TrainingUI;

/// <summary>A book with its description. Its button learns or upgrades the book, or says where the player can get it.</summary>
public partial class BookCellNode
{
    private EducationNode educationNode = null!;

    public BookData bookData { get; private set; } = null!;

    public double cost => bookData.NextCost;

    private EducationData mainData => educationNode.mainData;

    private bool CanPay => mainData.resourceShowCount(Resource.Focus) >= cost;

    public void reload(EducationNode educationNode, BookData bookData)
    {
        // Comes before the listeners below, so that a cell used again for another book no longer
        // follows the former one.
        Scope.Renew(educationNode);
        (this.educationNode, this.bookData) = (educationNode, bookData);
        titleLabel.Text = bookData.name;
        iconNode.reload(bookData.config);
        Scope.Listen(bookData, it => it.updateUIEvent += _ => reloadView());
        Scope.BindBadge(RedPointKey.Book + bookData.id, redPointStatus);
        Scope.BindResource(Resource.Focus, reloadResource);
        reloadView();
    }

    public void reloadView()
    {
        (levelLabel.Text, levelLabel.Visible) = (bookData.levelProgress, bookData.IsLearned);
        // While needAni is set, an unlocked book is still drawn as locked, so that the animation
        // can open it. The button's Touchable goes by IsLocked alone and already works.
        isLocked.SelectedIndex = bookUpgradeBtn.isLocked.SelectedIndex = bookData.IsLocked || bookData.needAni ? 1 : 0;
        maxLevel.SelectedIndex = bookData.status == BookStatus.MaxLevel ? 1 : 0;
        descLabel.Text = bookData.status switch
        {
            BookStatus.Gain => bookData.actualDesc,
            BookStatus.MaxLevel => bookData.maxLevelActualDesc,
            _ => bookData.unlockActualDesc,
        };
        bookUpgradeBtn.Touchable = !bookData.IsLocked;
        bookUpgradeBtn.countLabel.Text = $"{cost}";
        bookUpgradeBtn.btnType.SelectedPage = bookData.IsLearned ? "upgrade" : "learn";
        bookUpgradeBtn.lockedLabel.Text = WhereFrom(bookData.config.unlock);
        reloadResource();
    }

    public void playNewAnime()
    {
        // The book is marked before the animation starts, because the "unlock" hook redraws the
        // cell from the book's state midway.
        mainData.setBookNewAnimePlayed(bookData);
        ani.Play();
        UIEffect.Show("eft_ui_4", this, Size / 2)?.runRemoveActionByAnimation("ui2");
    }

    protected override void OnCreated()
    {
        // These handlers are added once per cell and read bookData when they run, so they act on
        // the book shown at that time.
        bookUpgradeBtn.Clicked.Add(LearnOrRaise);
        TouchBegan.Add(() => mainData.viewBook(bookData));
        ani.SetHook("unlock", reloadView);
    }

    /// <summary>
    /// For Reset the text counts down: an index of 5 with 3 resets done asks for 2 more, never
    /// below 0. For Stage the number shown is the index plus 2, so 8 reads 10.
    /// </summary>
    private string WhereFrom(BookUnlockConfig unlock) => unlock.type switch
    {
        BookUnlockType.Reset => LocalizedUtils.Format(
            "再领悟{0}次\n解锁", IntConvert.colorString(bookData.IsLocked ? Math.Max(unlock.index - mainData.resetCount, 0) : 0)),
        BookUnlockType.Stage => LocalizedUtils.Format("达到第{0}关\n解锁", IntConvert.colorString(unlock.index + 2)),
        BookUnlockType.Sect => LocalizedUtils.StringForKey("可在门派秘籍中获得"),
        _ => "",
    };

    private void reloadResource() => bookUpgradeBtn.isEnough.SelectedIndex = CanPay ? 1 : 0;

    private void LearnOrRaise()
    {
        GuideDataHandler.PostNotification(GuideNotification.ClickUpgradeBookBtnNotification);
        var book = bookData;
        mainData.viewBook(book);
        // Only a book that can be learned or raised goes on; one at its highest level stops here,
        // before anything is paid.
        if (book.status is not (BookStatus.Unlock or BookStatus.Gain))
            return;

        if (!CanPay)
        {
            educationNode.ResourceNotEnough(Resource.Focus);
            return;
        }

        // Paid before the book changes, because cost is read from the book's NextCost, which
        // depends on its present state.
        mainData.costResource(Resource.Focus, cost);
        growAni.Play();
        UIEffect.Play(UIEffect.Arrival, this, iconNode.Position + iconNode.Size / 2);
        if (book.IsLearned)
            mainData.upgradeBook(book);
        else
            mainData.gainBook(book);
    }
}
