/*
 * Adds death, health reset and dodges granted by books.
 */
namespace Game.Battle;

partial class HealthUnitIns
{
    public virtual bool dead => !active;

    public override void reset(UnitInsParameters parameters) => healthObj.reset(parameters.healthRate);

    public DodgeData addDodgeByBook(BookIns bookData, float rate)
    {
        // Matched by config id, so adding the same book again reloads its dodge instead of
        // stacking a second.
        var dodge = dodgeDatas.Find(dodge => dodge.bookIns?.config.id == bookData.config.id) ?? AddDodge();
        dodge.reloadWithBook(bookData, rate);
        return dodge;
    }

    public void removeDodgeByBook(BookIns? bookIns)
    {
        // Without this check, null would match every dodge that has no book.
        if (bookIns != null)
            dodgeDatas.RemoveAll(dodge => dodge.bookIns == bookIns);
    }
}
