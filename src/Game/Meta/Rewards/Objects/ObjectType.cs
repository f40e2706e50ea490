namespace Game.Meta;

/// <summary>The types of rows in the object table.</summary>
public static partial class ObjectType
{
    public const string Resource = "resource";
    public const string Chapter = "chapter";
    public const string Book = "book";
    public const string Equipment = "equipment";
    public const string Skin = "skin";
    public const string Mind = "mind";
    public const string Vanity = "vanity";
    public const string Prop = "prop";
    public const string GetProp = "getProp";
    public const string GetResource = "getResource";
    public const string Patron = "patron";
    public const string Ability = "ability";
    public const string Bless = "bless";
}
