/*
 * Converts strings to and from typed values: numbers, lists, vectors, enums, data sets and
 * length-prefixed binary text. The vector and list parsers build on StringToStringList and
 * StringToValue, whose numbers follow the current culture. Most parsers let a malformed text throw
 * instead of returning a default.
 */
using System.Data;
using System.Diagnostics.CodeAnalysis;
using System.Globalization;
using System.Text.RegularExpressions;
using System.Text;
using System.Xml;

namespace Game.Core;

partial class StringConvert
{
    public static string GetStringByDataset(string? ds) => GZipCompressString(ds);

    /// <summary>
    /// Decompresses the text before reading it as XML, from which the DataSet takes its tables.
    /// </summary>
    public static DataSet GetDatasetByString(string? Value)
    {
        var data = new DataSet();
        using var reader = XmlReader.Create(new StringReader(GZipDecompressString(Value)));
        data.ReadXml(reader);
        return data;
    }

    public static string StringToString(string str) => str;

    /// <summary>
    /// Only whole numbers are accepted: "2" is true, "0" and "-1" are false, and "true" throws.
    /// </summary>
    public static bool StringToBool(string str) => int.Parse(str) > 0;

    public static T StringToValue<T>(string str)
        where T : struct, IParsable<T> =>
        T.Parse(str, CultureInfo.CurrentCulture);

    public static List<T> StringToValueList<T>(string? str, char separator)
        where T : struct, IParsable<T> =>
        StringToStringList(str, separator).ConvertAll(StringToValue<T>);

    /// <summary>
    /// Empty pieces are dropped, so "1,,2" gives two entries and later ones move forward. Null
    /// gives an empty list.
    /// </summary>
    public static List<string> StringToStringList(string? str, char separator) =>
        str == null ? [] : [.. str.Split(separator, StringSplitOptions.RemoveEmptyEntries)];

    /// <summary>The numbers in braces: "a{1.5}b{-2}" gives 1.5 and -2.</summary>
    public static List<float> StringToParams(string str) =>
        [.. NumberInBraces().Matches(str).Select(match => float.Parse(match.ValueSpan[1..^1]))];

    /// <summary>
    /// Needs at least three numbers, otherwise the indexing throws; further ones are ignored, so
    /// "1,2,3,4" gives (1, 2, 3).
    /// </summary>
    public static Vector3 StringToVector3(string? str, char separator)
    {
        var values = StringToValueList<float>(str, separator);
        return new Vector3(values[0], values[1], values[2]);
    }

    /// <summary>
    /// "{3,4}" gives (3, 4). Null gives the zero vector, but a text without a comma throws.
    /// </summary>
    public static Vector2 sizeValue(string? str)
    {
        if (str == null)
            return default;
        var sides = str.Split(',');
        return new Vector2(float.Parse(sides[0].Replace("{", "")), float.Parse(sides[1].Replace("}", "")));
    }

    public static Vector3 pointValue(string? str) => new(sizeValue(str), 0);

    public static T IndexToEnum<T>(int index)
        where T : struct, Enum
    {
        var member = (T)Enum.ToObject(typeof(T), index);
        // An enumeration over bytes would take 256 for 0, so the conversion back has to give the same number.
        if (!Enum.IsDefined(member) || Convert.ToInt64(member) != index)
            throw new ArgumentException($"Enum {typeof(T).FullName} is not defined index {index}");
        return member;
    }

    public static T IndexToEnum<T>(string index)
        where T : struct, Enum =>
        IndexToEnum<T>(int.Parse(index));

    public static T NameToEnum<T>(string name)
        where T : struct, Enum
    {
        // Enum.Parse alone would also take numbers such as "1" and lists separated by commas. This
        // check admits just the exact, case-sensitive name of a member.
        if (!Enum.IsDefined(typeof(T), name))
            throw new ArgumentException($"Enum {typeof(T).FullName} is not defined name {name}");
        return Enum.Parse<T>(name);
    }

    /// <summary>Turns the written \n, \r and \t of a configuration into the control characters.</summary>
    public static string ReplaceSpecialChar(string str) => str.Replace(@"\n", "\n").Replace(@"\r", "\r").Replace(@"\t", "\t");

    /// <summary>
    /// Needs at least one character; upperFirstLetter checks this before it calls here.
    /// </summary>
    public static string capitalizeFirstLetter(string str) => char.ToUpper(str[0]) + str[1..];

    [return: NotNullIfNotNull(nameof(str))]
    public static string? upperFirstLetter(string? str) =>
        string.IsNullOrEmpty(str) || !char.IsAsciiLetterLower(str[0]) ? str : capitalizeFirstLetter(str);

    /// <summary>
    /// The cut length is rounded down: 5 characters at 0.5 leave 2, then the dots. A percent that
    /// gives a negative length or one past the end throws.
    /// </summary>
    public static string cutUserName(string str, float percent) =>
        str.Length == 0 ? str : str[..(int)(str.Length * percent)] + "...";

    /// <summary>
    /// The pattern needs two separate quotes, so a text that is one single quote comes back
    /// unchanged.
    /// </summary>
    [return: NotNullIfNotNull(nameof(str))]
    public static string? removeQuotes(string? str) =>
        str is ['"', .. var inner, '"'] ? inner : str;

    public static string repeat(string str, int count) =>
        count switch
        {
            < 1 => "",
            1 => str,
            _ => new StringBuilder(str.Length * count).Insert(0, str, count).ToString(),
        };

    public static DateTime GetDateTime(object? timeStamp) => DataTimeConvert.toLocalDateTime(ObjectConvert.toLong(timeStamp));

    public static bool isNullOrEmpty([NotNullWhen(false)] string? str) => string.IsNullOrEmpty(str);

    /// <summary>Writes the length in one byte, then the text: at most 255 characters.</summary>
    public static void writeString(BinaryWriter writer, string s)
    {
        if (s.Length > byte.MaxValue)
            throw new ArgumentException($"A text of {s.Length} characters does not fit, its length has one byte", nameof(s));
        // The prefix counts characters, not encoded bytes, so the reader has to use the same
        // encoding as the writer.
        writer.Write((byte)s.Length);
        writer.Write(s.ToCharArray());
    }

    public static string readString(BinaryReader reader)
    {
        var length = reader.ReadByte();
        var characters = reader.ReadChars(length);
        // ReadChars returns fewer characters when the stream ends early, so a shortened text
        // throws instead of passing as complete.
        return characters.Length == length ? new string(characters) : throw new EndOfStreamException();
    }

    /// <summary>
    /// Null gives false here, as in isNumeric and isEmail.
    /// </summary>
    public static bool isUrl(string? str) => MatchesWhole(Url(), str);

    public static bool isNumeric(string? value) => MatchesWhole(Numeric(), value);

    public static bool isEmail(string? str) => MatchesWhole(Email(), str);

    // `$` also matches before a line break at the end, which would let "1\n" pass as a number.
    private static bool MatchesWhole(Regex pattern, string? str) =>
        str != null && pattern.Match(str) is { Success: true } match && match.Length == str.Length;
}
