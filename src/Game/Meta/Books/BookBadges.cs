/*
 * Builds two branches of badges, one for the books under the training tab and one for the sect
 * books under the talent tab. Each badge has a condition and the events that check it again, so a
 * condition that reads a further value also needs an event for it.
 */
namespace Game.Meta;

/// <summary>Marks new books, books whose next level the player can pay for, and the sect books that he can buy.</summary>
public sealed class BookBadges : BadgeWatcher
{
    protected override void Watch()
    {
        Badge(RedPointKey.TrainingEduTabBookTab, under: RedPointKey.TrainingEduTab);
        // Without book data there are no badges here, and a book that is hidden at this moment
        // gets none.
        foreach (var book in educationData.bookDataRoot?.dataList.Where(static one => !one.hide) ?? [])
        {
            // BookCellNode binds its red point to this same key, so both must change together.
            Badge(RedPointKey.Book + book.id, under: RedPointKey.TrainingEduTabBookTab)
                .Offer(() => !book.IsLocked && !book.upgradeData.isMaxLevel
                    && educationData.resourceShowCount(Resource.Focus) >= book.NextCost)
                .New(() => book.isNew)
                .OnResource(Resource.Focus)
                .On(book, (it, rule) =>
                {
                    it.updateUIEvent += rule.Check;
                    it.viewEvent += rule.Check;
                });
        }

        WatchSects();
    }

    private void WatchSects()
    {
        var unlock = educationData.unlockSystemDataRoot.sectBookUnlockData;
        Badge(RedPointKey.TalentEduTabSectBookTab, under: RedPointKey.TalentEduTab);
        foreach (var book in educationData.SectBooks)
        {
            // Having exactly the price is enough. Each badge listens for all books, because
            // gaining or losing one can change which book is next in its sect.
            Badge(RedPointKey.SectBook + book.id, under: RedPointKey.TalentEduTabSectBookTab)
                .Offer(() => unlock.isUnlock && book.IsNextInSect
                    && educationData.resourceShowCount(Resource.Contribution) >= book.config.unlockCost)
                .OnResource(Resource.Contribution)
                .OnUnlock(unlock)
                .On(educationData, (it, rule) =>
                {
                    it.unlockBookAction += rule.Check;
                    it.ungainBookAction += rule.Check;
                });
        }
    }
}
