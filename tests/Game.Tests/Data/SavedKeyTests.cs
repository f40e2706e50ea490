/*
 * Guards the format of saves. Reflection gathers the properties marked Saved in the assembly of
 * SavedAttribute, notes each as its key and the form of its type, and holds the result against a
 * ledger kept in a text file. A difference that Settle reports fails the test, with advice on how
 * to keep old saves readable.
 */
using System.Reflection;

namespace Game.Tests.Data;

public sealed class SavedKeyTests
{
    /// <summary>A value is found again by its key, and an enum's by its number. So renaming a property would take it from every player.</summary>
    [Fact]
    public void Old_saves_are_read_by_the_keys_and_numbers_with_which_they_were_written()
    {
        var ledger = new Ledger("Game.Tests/Data/saved.txt");
        foreach (var type in typeof(SavedAttribute).Assembly.GetTypes().OrderBy(static type => type.FullName, StringComparer.Ordinal))
        {
            // DeclaredOnly lists an inherited property under the type that declares it, not again
            // under each heir.
            var lines = type.GetProperties(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(static property => property.IsDefined(typeof(SavedAttribute)))
                .Select(static property => $"{property.GetCustomAttribute<SavedAttribute>()!.Key ?? property.Name}: {Form(property.PropertyType)}")
                .Order(StringComparer.Ordinal).ToList();
            if (lines.Count > 0)
                ledger.Note(type.Name, lines);
        }

        var changes = ledger.Settle();
        Assert.True(changes.Count == 0, $"""
            {string.Join('\n', changes)}
            What is "no longer" there, or stands there "instead of" another, is lost for everybody who has saved it.
            Keep the old key: [Saved("oldName")] public int newName. A new number goes to the end of its enum.
            If only new ones have come, or nobody needs the old: ACCEPT=1 ./test SavedKey
            """);
    }

    /// <summary>
    /// An enum is spelt out, as in "0 A, 1 B", so that a member which moves to another number shows
    /// as a change.
    /// </summary>
    private static string Form(Type type) => !type.IsEnum
        ? type.Name
        : string.Join(", ", Enum.GetNames(type).Select(name => $"{Convert.ToInt32(Enum.Parse(type, name))} {name}"));
}
