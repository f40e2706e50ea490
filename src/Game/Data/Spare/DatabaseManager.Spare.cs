/*
 * Empties the tables, then drops their copies, so that RestoreCopy cannot bring cleared data back.
 */
namespace Game.Data;

partial class DatabaseManager
{
    public void clearDB()
    {
        _db.clearDB();
        DropCopies();
    }
}
