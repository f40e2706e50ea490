/*
 * Tries two ways into the local database: SqliteAccess as a store of keys and values, and
 * SqliteHelper for tables of one's own. The first test closes the store and opens a new one before
 * it reads, so the values must outlast the object that wrote them. The second changes a small
 * table step by step and reads back the one row that should match.
 */
using Microsoft.Data.Sqlite;

namespace Game.Tests.Data;

public sealed class SqliteAccessTests : GameTest
{
    public SqliteAccessTests() => WithoutContent();

    [Fact]
    public void Tables_are_kept_as_they_are()
    {
        // Quotes and SQL inside a key or a value must come back as plain text and leave the table
        // standing.
        const string nasty = "'); DROP TABLE game; --\"火\"";
        var database = new SqliteAccess();
        database.setValue("hero", "old");
        database.setValue("hero", nasty);
        database.setValue(nasty, "1");
        database.closeDB();

        database = new SqliteAccess();
        Assert.Equal((nasty, "1", null), (database.getValue("hero"), database.getValue(nasty), database.getValue("none")));
        database.removeValue(nasty);
        Assert.Equal([KeyValuePair.Create("hero", (object?)nasty)], database.exportDB());
        database.dropDB();
        Assert.Empty(database.exportDB());
        database.closeDB();
    }

    [Fact]
    public void Other_tables_can_be_made_and_searched()
    {
        using var database = SqliteHelper.DbInDefaultPath("other.db");
        database.CreateTable("foe", ["id", "name"], ["INTEGER", "TEXT"]);
        database.Insert("foe", [1, "狼"]);
        database.Insert("foe", ["name", "id"], ["熊", 2]);
        database.Insert("foe", [3, "虎"]);
        database.Update("foe", ["name"], ["豹"], "id", 3);
        database.Delete("foe", ["id", "name"], [1, "狼"]);
        // Both conditions must hold: row 2 passes id > 1 but is 熊, which leaves 豹 in row 3. The
        // block closes the reader before the table is changed again.
        using (var rows = database.Select("foe", ["name"], ["id", "name"], [">", "<>"], [1, "熊"]))
        {
            Assert.True(rows.Read());
            Assert.Equal("豹", rows.GetString(0));
            Assert.False(rows.Read());
        }

        Assert.Throws<SqliteException>(() => database.Insert("foe", ["id"], [1, 2]));
        // Text that goes beyond an operator must make the statement fail, not widen the search.
        Assert.Throws<SqliteException>(() => database.Select("foe", ["name"], ["id"], ["= 1 OR 1 ="], [1]));
        database.DeleteAll("foe");
        using var left = database.ReadFullTable("foe");
        Assert.False(left.Read());
    }
}
