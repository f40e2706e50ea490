namespace Server;

/// <summary>A feature's tables in the database. Every class with this interface is found when the database opens.</summary>
internal interface ISchema
{
    /// <summary>Each step runs once, in this order. Never change or rename a published step: add another.</summary>
    SchemaStep[] Steps { get; }
}

/// <param name="Name">Unique among all features, and stored in the database: "friends", then "friends: gifts".</param>
/// <param name="Statements">May only use the tables of its own feature, since the order of the features is not fixed.</param>
internal sealed record SchemaStep(string Name, string Statements)
{
    /// <summary>Only for steps from before steps had names: databases with this <c>user_version</c> or a later one have it.</summary>
    public int Numbered { get; init; } = int.MaxValue;
}
