namespace Game.State;

/// <summary>The player buys books from sects for Contribution. A reset takes them back and refunds everything.</summary>
public partial class EducationData
{
    /// <summary>Raised with whether the player got the refund, and the refund.</summary>
    public event Action<bool, SimpleRewardListConfig>? resetSectBookAction;

    public SectDataRoot sectDataRoot => SectDataHandler.Instance.dataRoot;

    /// <summary>Sect by sect, in the order in which they are sold.</summary>
    public IEnumerable<BookData> SectBooks => Sects.SelectMany(static sect => sect.book.bookList);

    private List<SectData> Sects => sectDataRoot?.dataList ?? [];

    /// <summary>Whether his Contribution pays for all books that the sects still have for him. Nothing else costs any.</summary>
    public bool HasAllContribution =>
        totalContribution >= SectBooks.Where(static book => book.IsLocked).Sum(static book => book.config.unlockCost);

    public bool isSectBook(BookData book) => book.config.sect != null;

    public bool isUnlockSectBook(BookData book) => !isSectBook(book) || !book.IsLocked;

    public SimpleRewardListConfig getResetSectBookReward()
    {
        var bought = SectBooks.Where(static book => !book.IsLocked).ToList();
        return Refund(
            (Resource.Focus, bought.Sum(static book => book.getCostToLevel())),
            (Resource.Contribution, bought.Sum(static book => book.config.unlockCost)));
    }

    public void resetAllSectBook(bool returnResource)
    {
        var refund = getResetSectBookReward();
        foreach (var book in SectBooks)
        {
            book.reset();
            ungainBook(book);
        }

        if (returnResource)
        {
            claimReward(refund, RewardChannel.ResetSectBook);
            Redeem(refund); // he has seen it before he agreed
        }

        resetSectBookAction?.Invoke(returnResource, refund);
        saveBook();
    }

    public void unlockSectTalent(int stage)
    {
        foreach (var sect in Sects)
            sect.talent.unlock(stage);
    }

    private void startSect() => unlockSectTalent(chapterData?.stage ?? 0);
}
