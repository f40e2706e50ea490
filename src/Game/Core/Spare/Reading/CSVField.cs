namespace Game.Core;

/// <summary>Marks a member that the table export writes as a column. By default the column has the member's name.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class CSVField(string name, int order) : Attribute
{
    public CSVField(int order) : this("", order) { }

    public string name { get; } = name;

    /// <summary>Columns are written in ascending order.</summary>
    public int order { get; } = order;
}
