/*
 * Holds a layout file as a tree of nodes that keep their line and column for later messages. Parse
 * builds the tree, and Replace and Over make new nodes from it for repeats and for items based on
 * others. Readers mark each attribute they understand through IsRead, so it matters which nodes
 * share attributes and which have copies.
 */
using System.Xml;

namespace Engine.UI.Layouts;

/// <summary>One XML element with the place in its file. Attributes that nobody reads are reported at the end.</summary>
internal sealed class LayoutNode
{
    public readonly string Tag;
    public readonly string File;
    public readonly int Line, Column;
    public readonly List<LayoutAttribute> Attributes = new();
    public readonly List<LayoutNode> Children = new();

    private LayoutNode(string tag, string file, int line, int column)
    {
        Tag = tag;
        File = file;
        Line = line;
        Column = column;
    }

    /// <summary>
    /// Leaves IsRead as it is, for callers that only look or that mark the attribute themselves.
    /// Null if there is none.
    /// </summary>
    public LayoutAttribute? Find(string name)
    {
        foreach (var attribute in Attributes)
        {
            if (attribute.Name == name)
                return attribute;
        }

        return null;
    }

    /// <summary>Finds an attribute, and marks it as read.</summary>
    public LayoutAttribute? Take(string name)
    {
        var found = Find(name);
        found?.IsRead = true;
        return found;
    }

    public LayoutNode? Child(string tag)
    {
        foreach (var child in Children)
        {
            if (child.Tag == tag)
                return child;
        }

        return null;
    }

    /// <summary>A copy in which a word such as {n} stands for something, down to the last child.</summary>
    public LayoutNode Replace(string word, string by)
    {
        // The attributes are new objects and thus unread, whatever was read in the source. Line
        // and column stay, so problems in a copy still point to the place in the file.
        var copy = new LayoutNode(Tag, File, Line, Column);
        foreach (var attribute in Attributes)
            copy.Attributes.Add(new LayoutAttribute(attribute.Name, attribute.Value.Replace(word, by), attribute.Line, attribute.Column));
        foreach (var child in Children)
            copy.Children.Add(child.Replace(word, by));
        return copy;
    }

    /// <summary>This one over another: what it doesn't say itself is as there, and its parts replace those of the same name.</summary>
    public LayoutNode Over(LayoutNode basis)
    {
        var result = new LayoutNode(Tag, File, Line, Column);
        // These are the same attribute objects, not copies, so a mark made on the result shows on
        // this node too.
        result.Attributes.AddRange(Attributes.FindAll(attribute => attribute.Name != "like"));
        foreach (var attribute in basis.Attributes)
        {
            // Name and id have to be unique in a package and aren't inherited. The rest is copied,
            // so that reading the result marks nothing in the basis, which is read as an item
            // itself.
            if (attribute.Name is not ("name" or "id" or "like") && Find(attribute.Name) == null)
                result.Attributes.Add(new LayoutAttribute(attribute.Name, attribute.Value, attribute.Line, attribute.Column));
        }

        var own = new List<LayoutNode>(Children);
        foreach (var child in basis.Children)
        {
            var name = child.Find("name")?.Value;
            var replaced = name == null ? null : own.Find(other => other.Find("name")?.Value == name);
            // Replacing a word by itself serves as a deep copy. With A, B, C in the basis and B, D
            // here, the result is A, B, C, D with B from here, whole and not merged. What is used
            // is removed from the list, or it would be added again at the end.
            result.Children.Add(replaced ?? child.Replace("{}", "{}"));
            if (replaced != null)
                own.Remove(replaced);
        }

        result.Children.AddRange(own);
        return result;
    }

    /// <summary>Null if the text is no XML; the problem is noted then.</summary>
    public static LayoutNode? Parse(string file, string text, List<LayoutProblem> problems)
    {
        var settings = new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit, IgnoreComments = true, IgnoreWhitespace = true };
        try
        {
            using var reader = XmlReader.Create(new StringReader(text), settings);
            var lines = (IXmlLineInfo)reader;
            LayoutNode? root = null;
            var open = new Stack<LayoutNode>();
            while (reader.Read())
            {
                if (reader.NodeType == XmlNodeType.Element)
                {
                    var node = new LayoutNode(reader.Name, file, lines.LineNumber, lines.LinePosition);
                    // Has to be asked before the loop, because the reader then stands on an
                    // attribute, where this is false.
                    var isEmpty = reader.IsEmptyElement;
                    while (reader.MoveToNextAttribute())
                        node.Attributes.Add(new LayoutAttribute(reader.Name, reader.Value, lines.LineNumber, lines.LinePosition));

                    root ??= node;
                    if (open.Count > 0)
                        open.Peek().Children.Add(node);
                    // An empty element has no end tag to pop it, so pushing it would make the
                    // following siblings its children.
                    if (!isEmpty)
                        open.Push(node);
                }
                else if (reader.NodeType == XmlNodeType.EndElement)
                {
                    open.Pop();
                }
                else if (reader.NodeType is XmlNodeType.Text or XmlNodeType.CDATA)
                {
                    // Only noted: the text is dropped and the tree is still returned.
                    problems.Add(new LayoutProblem(file, lines.LineNumber, lines.LinePosition, "texts stand in the attribute 'text'"));
                }
            }

            return root;
        }
        catch (XmlException exception)
        {
            // Broken XML, an empty file and a DTD, which the settings prohibit, all end up here.
            // The part of the tree read so far is discarded.
            problems.Add(new LayoutProblem(file, exception.LineNumber, exception.LinePosition, exception.Message));
            return null;
        }
    }
}

/// <summary>
/// Has a position of its own, so that a problem can point to the attribute rather than to its
/// element.
/// </summary>
internal sealed class LayoutAttribute
{
    public readonly string Name, Value;
    public readonly int Line, Column;

    /// <summary>Set once somebody made sense of it.</summary>
    public bool IsRead;

    public LayoutAttribute(string name, string value, int line, int column)
    {
        Name = name;
        Value = value;
        Line = line;
        Column = column;
    }
}
