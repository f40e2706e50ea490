/*
 * Makes C# source text from the names and kinds in a layout package, so that generated code can
 * refer to them.
 */
using System.Text;
using Engine.UI.Layouts;
using Microsoft.CodeAnalysis.CSharp;

namespace Engine.Generators;

/// <summary>C# names for the parts of a layout.</summary>
internal static class Names
{
    /// <summary>The name itself if it is a valid C# name.</summary>
    public static string Of(string name)
    {
        if (SyntaxFacts.GetKeywordKind(name) != SyntaxKind.None)
            return "@" + name;
        if (SyntaxFacts.IsValidIdentifier(name))
            return name;

        var result = new StringBuilder();
        // Letters that can't stand in a name become underscores, and one more goes in front if the
        // first can't begin a name: 2nd-row gives _2nd_row.
        foreach (var letter in name)
            result.Append(SyntaxFacts.IsIdentifierPartCharacter(letter) ? letter : '_');
        return SyntaxFacts.IsIdentifierStartCharacter(result[0]) ? result.ToString() : "_" + result;
    }

    public static bool HasClass(LayoutItem item) => item.HasClass && item.Name.Length > 0 && item.Kind <= LayoutKind.ComboBox;

    public static string ClassOf(LayoutItem item, LayoutPackage package) => $"global::{Of(package.Name)}.{Of(item.Name)}";

    public static string PlainClassOf(LayoutKind kind) => "global::Engine.UI." + kind switch
    {
        LayoutKind.Component => "UIComponent",
        LayoutKind.List => "UIList",
        LayoutKind.Text => "TextField",
        LayoutKind.RichText => "RichTextField",
        LayoutKind.Input => "TextInput",
        LayoutKind.Movie => "MovieClip",
        _ => kind.ToString(),
    };
}
