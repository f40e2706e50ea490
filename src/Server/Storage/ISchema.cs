namespace Server;

/// <summary>A feature's tables in the database. Every class with this interface is found when the database opens.</summary>
internal interface ISchema
{
    /// <summary>Each runs once, in this order. A step is never changed or renamed once players have it: add another.</summary>
    SchemaStep[] Steps { get; }
}

/// <param name="Name">Unique among all features, and kept in the database: "friends", then "friends: gifts".</param>
/// <param name="Statements">Touches the tables of its own feature only, since the features come in no promised order.</param>
internal sealed record SchemaStep(string Name, string Statements)
{
    /// <summary>Only for steps from before steps had names: databases with this <c>user_version</c> or a later one have it.</summary>
    public int Numbered { get; init; } = int.MaxValue;
}
