/*
 * Builds C# source as text: one binder per package, and one that calls them all. Both methods open
 * a class and a method with a raw literal, append one line per entry and close the braces
 * themselves. The two must form a binder's name alike, or the calls miss their target.
 */
using System.Text;
using Engine.UI.Layouts;

namespace Engine.Generators;

/// <summary>
/// Writes the binders, which tell the toolkit the class of each item: `CommonUIBinder.BindAll()` for a package, `PackageBinders.BindAll()` for
/// all.
/// </summary>
internal static class BinderSource
{
    public static string Write(LayoutPackage package)
    {
        var source = new StringBuilder(ClassSource.Header);
        // The blank last line of the literal puts a line break after the brace.
        source.Append($$"""
            namespace {{Names.Of(package.Name)}};

            public static class {{Names.Of(package.Name + "Binder")}}
            {
                public static void BindAll()
                {

            """);
        foreach (var item in package.Items)
        {
            // An item without a class gets no line, which would name a missing type.
            if (Names.HasClass(item))
                source.Append($"        global::Engine.UI.UIClasses.Register({Names.Of(item.Name)}.URL, static () => new {Names.Of(item.Name)}());\n");
        }

        return source.Append("    }\n}\n").ToString();
    }

    public static string WriteAll(List<LayoutPackage> packages)
    {
        var source = new StringBuilder(ClassSource.Header);
        source.Append("""
            namespace Game.UI;

            /// <summary>The binders of all packages.</summary>
            public static class PackageBinders
            {
                public static void BindAll()
                {

            """);
        foreach (var package in packages)
            source.Append($"        global::{Names.Of(package.Name)}.{Names.Of(package.Name + "Binder")}.BindAll();\n");
        return source.Append("    }\n}\n").ToString();
    }
}
