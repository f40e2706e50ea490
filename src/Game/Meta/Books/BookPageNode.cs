using EducationUI;

namespace TrainingUI;

/// <summary>The list of books, with the player's Focus and the button that resets the books.</summary>
public partial class BookPageNode
{
    private const float ScrollSpeed = 5000;
    private const int Scenes = 3;

    private EducationNode educationNode = null!;

    public List<BookData> bookDataList { get; private set; } = [];

    public VirtualGListObj vBookList { get; private set; } = null!;

    private EducationData educationData => educationNode.mainData;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        this.educationNode = educationNode;
        var unlocks = educationData.unlockSystemDataRoot;
        Scope.BindUnlock(unlocks.resetUnlockData, _ => reloadView());
        Scope.BindUnlock(unlocks.sectBookUnlockData, _ => reloadView());
        Scope.BindUnlock(unlocks.bookResetUnlockData, isOpen => resetBookBtn.Visible = isOpen);
        Scope.BindResource(
            Resource.Focus, () => focusLabel.Text = ObjectConvert.toMPString(educationData.resourceShowCount(Resource.Focus)));
        Scope.Listen(educationData, it =>
        {
            it.resetEndEvent += reloadView;
            it.gainBookAction += OnGained;
            it.resetSectBookAction += (_, _) => reloadView();
        });
    }

    public void onView()
    {
        reloadView();
        if (!playNewAnime() && bookDataList.Count > 0 && HasBadge(bookDataList[0]))
            vBookList.scrollToCenter(0, needAni: true);
    }

    public void viewAllBook() => educationData.bookDataRoot.dataList.ForEach(educationData.viewBook);

    /// <summary>Scrolls to each newly unlocked book and plays its animation. Blocks touches on the list meanwhile.</summary>
    public bool playNewAnime()
    {
        if (!bookDataList.Exists(static book => book.needAni))
            return false;

        var (time, y) = (0.5f, vBookList.scrollPane.PosY + vBookList.height / 2);
        foreach (var (index, _) in bookDataList.Index().Where(static entry => entry.Item.needAni))
        {
            var itemY = vBookList.getItemInfo(index)!.y;
            Scope.After(time, () => vBookList.scrollToCenter(index, needAni: true));
            time += Math.Abs(itemY - y) / ScrollSpeed + 1 / 3f;
            Scope.After(time, () => Cell(index)?.playNewAnime());
            (time, y) = (time + 16 / 15f, itemY);
        }

        vBookList.touchable = false;
        Scope.After(time, () => vBookList.touchable = true);
        return true;
    }

    /// <summary>Null while the book is scrolled out of view.</summary>
    public BookCellNode? Cell(int index) => vBookList.getChild(index) as BookCellNode;

    /// <summary>Scrolls to the first book with a red point, or else to the last one that can be learned or upgraded.</summary>
    public BookCellNode? ShowBookToRaise()
    {
        var index = bookDataList.FindIndex(HasBadge);
        if (index < 0)
            index = bookDataList.FindLastIndex(static book => book.status is BookStatus.Unlock or BookStatus.Gain);
        if (index < 0)
            return null;

        vBookList.scrollToCenter(index, needAni: false);
        bookList.LayoutNow();
        return Cell(index);
    }

    protected override void OnCreated()
    {
        infoBtn.Clicked.Add(TellRules);
        resetBookBtn.Clicked.Add(OfferReset);
        vBookList = new VirtualGListObj(bookList)
        {
            itemProvider = static _ => BookCellNode.URL,
            itemRenderer = (index, cell) => ShowBook((BookCellNode)cell, index),
        };
    }

    private bool HasBadge(BookData book) => educationNode.redPointManager.getRedPointObj(RedPointKey.Book + book.id).isRedPoint;

    private void ShowBook(BookCellNode cell, int index)
    {
        cell.scene.SelectedIndex = index % Scenes;
        cell.reload(educationNode, bookDataList[index]);
    }

    private void reloadView()
    {
        bookDataList = BookShelf.Of(educationData);
        vBookList.numItems = bookDataList.Count;
    }

    /// <summary>Refills the list, but not for books from the start: it must not move under the player's finger.</summary>
    private void OnGained(BookData book)
    {
        if (book.config.unlock.type != BookUnlockType.Inited)
            reloadView();
    }

    private void TellRules()
    {
        var share = $"{educationData.resetData.config.bookPropertyValue * 100:0}%";
        Toast.Show("领悟每获得一本秘籍，增加{0}攻击力和{1}血量", share, share);
    }

    private void OfferReset()
    {
        var refund = educationData.getBookResetReward();
        if (refund.count == 0)
            Toast.Show("还未学习任何秘籍，无法重置秘籍等级");
        else if (!educationNode.checkRewardChannelFobbiden(RewardChannel.ResetBook))
            PopupManager.Instance.ShowWindow(new ResetBookWindow(refund, ResetBooks));
    }

    private void ResetBooks()
    {
        educationData.resetAllBooks(returnResource: true);
        Toast.Show("秘籍已重置");
        reloadView();
    }
}
