/*
 * Checks how text is read, broken into lines, fitted, typed and drawn. Many tests need no fixed
 * numbers: they measure a second field whose text is known to be plain, or draw it, and compare
 * the two. That holds only while both fields have the same font size. Input goes through the
 * stage, where Type enters text and Act sends a single event, and it reaches the field that has
 * the focus. Tests of colour draw the stage and look for pixels through HasColor.
 */
using Engine.UI;
using Engine.UI.Layouts;
using Engine.Window;

namespace Engine.Tests.UI;

/// <summary>
/// Chinese signs are as wide as the font size, which makes the line widths here easy to work out:
/// at size 40, nine signs fit into 370.
/// </summary>
public class TextTests
{
    /// <summary>
    /// A backslash in the second text makes the sign after it plain. The rows show that a closing
    /// tag without its opening one, a colour by name and a colour that is never closed all stay
    /// visible as text.
    /// </summary>
    [Theory]
    [InlineData("[b]江湖[/b]", "江湖")]
    [InlineData("[size]江湖[/size]", "江湖")]
    [InlineData("江[u]湖[/b][/u]", "江湖\\[/b]")]
    [InlineData("<a href='x'>江湖</a>", "江湖")]
    [InlineData("<b>江湖</b>", "\\<b>江湖\\</b>")]
    [InlineData("[color=red]江湖[/color]", "\\[color=red]江湖\\[/color]")]
    [InlineData("[color=#FF0000]江湖", "\\[color=#FF0000]江湖")]
    [InlineData("[{0}试炼] a < b", "\\[{0}试炼] a \\< b")]
    [InlineData("<img src=\"\" width = 40 \\>", "<img width=40/>")]
    public void Tags_are_read_and_everything_else_is_shown(string text, string likewise)
    {
        using var stage = new UIStage();

        // Equal widths mean that the same signs are shown: a tag that was read adds no width, one
        // that was not adds its letters.
        Assert.Equal(new TextField { Text = likewise }.Width, new TextField { Text = text }.Width);
    }

    [Theory]
    [InlineData("[color=#FF0000]red")]
    [InlineData("<img width=900 height=900/>")]
    [InlineData("<a href='http://x'>here</a>")]
    [InlineData("ends with a backslash \\")]
    [InlineData("\\[b]")]
    public void What_players_write_stays_text_wherever_it_is_put(string name)
    {
        using var stage = new UIStage();
        UIStage.Add("Names", "<component name='A'><text name='plain' text=''/></component>");
        var plain = new TextInput { Text = name, AutoSize = AutoSize.Both }; // shows every letter as it is

        // The name stands inside a real tag, so the escaping is tried where markup is being read
        // and not only on its own.
        var message = new TextField { Text = $"[color=#00FF00]{Markup.Escape(name)}[/color]" };

        Assert.Equal(plain.TextWidth, message.TextWidth);
        Assert.Equal(plain.TextHeight, message.TextHeight);
    }

    /// <summary>
    /// Ten signs split 5 and 5, twelve split 6 and 6. A comma draws the break to itself, so the
    /// third text splits 4 and 7 although 5 and 6 would be more even. A text that fits on one line
    /// is left alone.
    /// </summary>
    [Theory]
    [InlineData("你怎么才来我都打完了", "你怎么才来")]
    [InlineData("你怎么才来我都打完三遍了", "你怎么才来我")]
    [InlineData("你怎么，才来我都打完了", "才来我都打完了")]
    [InlineData("谁赢了", "谁赢了")]
    public void A_balanced_text_leaves_no_letter_alone(string text, string longestLine)
    {
        using var stage = new UIStage();
        var words = new TextField { FontSize = 40, AutoSize = AutoSize.Height, Balanced = true, Width = 370, Text = text };

        // TextWidth is the width of the longest line, while Width stays at the 370 that was set.
        Assert.Equal(new TextField { FontSize = 40, Text = longestLine }.Width, words.TextWidth);
    }

    /// <summary>
    /// Nine signs would fit on the first line. In the first text that leaves one letter and a full
    /// stop, and punctuation does not count as a letter, so another one goes down. Two letters may
    /// stay, as in the second text. The third shows that this goes for each paragraph, but one that
    /// is a single letter from the start is left as it is.
    /// </summary>
    [Theory]
    [InlineData("你怎么才来我都打完了。", "你怎么才来我都打")]
    [InlineData("你怎么才来我都打完了吗", "你怎么才来我都打完")]
    [InlineData("你怎么才来我都打完了\n好", "你怎么才来我都打")]
    public void The_last_line_of_a_paragraph_never_has_a_single_letter(string text, string longestLine)
    {
        using var stage = new UIStage();
        var words = new TextField { FontSize = 40, AutoSize = AutoSize.Height, Width = 370, Text = text };

        Assert.Equal(new TextField { FontSize = 40, Text = longestLine }.Width, words.TextWidth);
    }

    [Fact]
    public void Ten_thousand_pasted_letters_of_any_kind_freeze_nothing()
    {
        using var stage = new UIStage(
            "<component name='A'><input name='chat' size='600 300' single-line='false' /><text name='said' width='600' /></component>");
        var screen = stage.Show<UIComponent>("A");
        var field = screen.GetChild<TextInput>("chat")!;
        // Mixes letters made of several chars, tags that are never closed, half of a surrogate
        // pair and line breaks. One round is 39 chars, so 400 rounds are more than enough for the
        // cut at 10,000.
        var pasted = string.Concat(Enumerable.Repeat("大俠👨‍👩‍👧[b]<a href='[color=#FF0000]\ud83d\n", 400))[..10_000];
        field.Focus();
        stage.Draw(); // loads fonts
        var started = Environment.CpuUsage.TotalTime; // other programs on the machine take none of it

        stage.Type(pasted);
        // The input shows its text as it is, while this field reads tags, so the same letters take
        // the second way through the code as well.
        screen.GetChild("said")!.Text = field.Text;
        stage.Draw();

        // Makes sure that the time was spent on nearly all of the text. Not every char has to
        // survive the input.
        Assert.True(field.Text.Length > 9_000);
        Assert.InRange((Environment.CpuUsage.TotalTime - started).TotalSeconds, 0, 4);
    }

    [Fact]
    public void Chinese_is_written_with_an_input_method()
    {
        using var stage = new UIStage("<component name='A'><input name='name' size='600 60' max-length='4' /></component>");
        var field = stage.Show<UIComponent>("A").GetChild<TextInput>("name")!;
        var changes = new List<string>();
        field.Changed.Add(() => changes.Add(field.Text));
        stage.Tap(field);
        Assert.NotNull(Engine.Window.Input.TextArea);

        // Text that is still being composed is not yet part of the field and raises no change.
        stage.Act(new InputEvent(InputKind.Composition) { Text = "ni hao", Caret = 6 });
        stage.Act(new InputEvent(InputKind.KeyDown) { Key = Key.Backspace }); // belongs to the input method
        // An empty composition ends it. Only then does the finished text arrive.
        stage.Act(new InputEvent(InputKind.Composition));
        stage.Type("你好");
        stage.Type("江湖人"); // one too many
        stage.Act(new InputEvent(InputKind.KeyDown) { Key = Key.Backspace });

        // The second entry is cut to the four letters of max-length, and the last backspace works
        // again because nothing is being composed. The first backspace left no entry.
        Assert.Equal(["你好", "你好江湖", "你好江"], changes);
        // A tap outside the field takes the focus away, and with it the text area that is set
        // while a field is being written in.
        stage.Tap(1400, 2600);
        Assert.Null(Engine.Window.Input.TextArea);
    }

    [Fact]
    public void A_letter_of_several_signs_goes_as_one()
    {
        using var stage = new UIStage("<component name='A'><input name='name' size='600 60' /></component>");
        var field = stage.Show<UIComponent>("A").GetChild<TextInput>("name")!;
        field.Focus();
        // The family is three faces held together by two joiners, eight chars in all. One
        // backspace has to remove them together, or broken parts would remain.
        stage.Type("a👨‍👩‍👧");

        stage.Act(new InputEvent(InputKind.KeyDown) { Key = Key.Backspace });

        Assert.Equal("a", field.Text);
    }

    [Fact]
    public void Escape_leaves_the_field_and_keeps_its_text()
    {
        using var stage = new UIStage("<component name='A'><input name='name' size='600 60' /></component>");
        var field = stage.Show<UIComponent>("A").GetChild<TextInput>("name")!;
        field.Focus();
        stage.Type("a");

        stage.Act(new InputEvent(InputKind.KeyDown) { Key = Key.Escape });

        Assert.Equal((null, "a"), (TextInput.Focused, field.Text));
    }

    [Fact]
    public void Punctuation_never_begins_a_line()
    {
        using var stage = new UIStage();
        var text = new TextField { Text = "一二三四，五", FontSize = 100, AutoSize = AutoSize.Height, Width = 420 };

        // Four signs fit into 420, but then the comma would begin the second line. So three stay
        // above, 3 * 100 = 300, and three go below.
        Assert.Equal(300, text.TextWidth); // the fourth sign goes down with its comma
    }

    /// <summary>
    /// The text is 10 * 40 = 400 wide in a box of 100. Shrink and Ellipsis bring it inside, None
    /// lets it run over, and the box itself stays at 100 in all three cases.
    /// </summary>
    [Theory]
    [InlineData(AutoSize.Shrink, 100)]
    [InlineData(AutoSize.Ellipsis, 100)]
    [InlineData(AutoSize.None, 400)]
    public void A_box_is_kept(AutoSize how, float widest)
    {
        using var stage = new UIStage();
        var text = new TextField { AutoSize = how, SingleLine = true, FontSize = 40 };
        text.SetSize(100, 56);
        text.Text = "十個字十個字十個字十";

        // Leaves one sign of 40 as slack, since a cut or shrunk line need not fill the box
        // exactly.
        Assert.InRange(text.TextWidth, widest - 40, widest);
        Assert.Equal(100, text.Width);
    }

    [Fact]
    public void A_line_shrinks_only_as_far_as_it_can_be_read_and_is_whole_again_with_room()
    {
        using var stage = new UIStage();
        var text = new TextField { AutoSize = AutoSize.Shrink, SingleLine = true, FontSize = 40 };
        text.SetSize(100, 56);
        text.Text = new string('十', 20);
        Assert.InRange(text.TextWidth, 80, 100);
        // Twenty signs would need a size of 5 to fit into 100. The height shows that shrinking
        // ends well before that.
        Assert.InRange(text.TextHeight, 24, 48);

        text.Width = 800;
        // 20 * 40 = 800 fits exactly, so the full font size has to come back and nothing of the
        // text may be lost.
        Assert.Equal(800, text.TextWidth);
    }

    [Fact]
    public void A_link_tells_its_address_and_is_a_click_as_well()
    {
        using var stage = new UIStage("<button name='A' size='900 100'><richtext name='title' font-size='50' text='請看 &lt;a href=\"rules\"&gt;規則&lt;/a&gt;' /></button>");
        var button = stage.Show<Button>("A");
        var heard = new List<string>();
        button.Clicked.Add(() => heard.Add("click"));
        ((RichTextField)button.GetChild("title")!).LinkClicked.Add(link => heard.Add((string)link.Data!));

        stage.Tap(20, 30);
        // Lands on the last sign, which belongs to the link. The link is told first and the
        // button's click follows, while the tap before hit plain text and was only a click.
        stage.Tap(button.GetChild("title")!.Width - 20, 30);

        Assert.Equal(["click", "rules", "click"], heard);
    }

    [Fact]
    public void A_story_is_typed_letter_by_letter()
    {
        using var stage = new UIStage();
        var text = new TextField { Text = "[color=#FF0000]一二[/color]三" };
        var width = text.Width;
        var typing = new TypingEffect(text);
        typing.Start();

        // Begins at one to count the call that ends the loop too: three means that PrintNext was
        // true twice and then false. The tags take no step of their own.
        var steps = 1;
        while (typing.PrintNext())
            steps++;

        // The width is the same as before typing, so a text does not move about while its letters
        // appear.
        Assert.Equal((3, width), (steps, text.Width));
    }

    [Fact]
    public void A_font_can_be_made_of_pictures()
    {
        using var stage = new UIStage();
        UIStage.Add("Digits", "<font name='gold' chars='12' src='digit{char}' />",
            new LayoutPicture { Name = "digit1", Id = "d1", FullWidth = 20, FullHeight = 40, Width = 20, Height = 40 },
            new LayoutPicture { Name = "digit2", Id = "d2", FullWidth = 30, FullHeight = 40, Width = 30, Height = 40 });

        var text = new TextField { Font = "ui://Digits/gold", FontSize = 80, Text = "212" };

        // The pictures are 40 high and the font size is 80, so each is drawn at twice its size: 30
        // becomes 60 and 20 becomes 40.
        Assert.Equal(60 + 40 + 60, text.Width);
    }

    [Fact]
    public void Square_brackets_are_text_unless_they_are_tags()
    {
        using var stage = new UIStage();
        var text = new TextField { Text = "[帮主]张三: [color=#ff0000]x[/color]", FontSize = 100, Color = Color.Black };
        stage.Root.AddChild(text);

        Assert.Equal(new TextField { Text = "\\[帮主]张三: x", FontSize = 100 }.Width, text.Width);
        using var picture = stage.Draw(1000, 200);
        // The coloured x is the last letter, so red has to be near the right end and nowhere
        // before it. The limits for red and green leave room for softened edges.
        Assert.True(HasColor(picture, (int)text.Width - 60, (int)text.Width, pixel => pixel is { Red: > 200, Green: < 60 }));
        Assert.False(HasColor(picture, 0, (int)text.Width - 70, pixel => pixel is { Red: > 200, Green: < 60 }));
    }

    [Fact]
    public void A_picture_without_address_is_room()
    {
        using var stage = new UIStage();

        Assert.Equal(40, new TextField { Text = "<img width=40 height=60 />" }.Width);
        Assert.Equal(60, new TextField { Text = "<img width=40 height=60 />" }.Height);
    }

    [Fact]
    public void A_field_that_corrects_itself_hears_of_the_player_only()
    {
        using var stage = new UIStage("<component name='A'><input name='count' size='200 60' /></component>");
        var field = stage.Show<UIComponent>("A").GetChild<TextInput>("count")!;
        var changes = 0;
        field.Changed.Add(() =>
        {
            changes++;
            // Setting the text from code must not raise Changed again, or the handler would call
            // itself. The four letters arrive as one change, so the count is 1.
            field.Text = "99";
        });
        field.Focus();

        stage.Type("1234");

        Assert.Equal(("99", 1), (field.Text, changes));
    }

    [Fact]
    public void A_sentence_in_several_scripts_is_drawn_as_its_parts_are()
    {
        using var stage = new UIStage();
        string[] parts = ["你好", "Ab1", "😀", "，", "é", "🐉", "打", "x9"];
        stage.Root.AddChild(new TextField { Text = string.Concat(parts), FontSize = 60 });
        using var whole = stage.Draw(900, 100);
        // Clears the root, so that the second picture holds nothing but the single pieces.
        stage.Root.RemoveChildren();

        var x = 0f;
        foreach (var part in parts)
        {
            var text = new TextField { Text = part, FontSize = 60 };
            text.SetPosition(x, 0);
            stage.Root.AddChild(text);
            // Each piece begins where the last one ended, so a wrong width moves all that follow
            // and shows up in the bytes.
            x += text.TextWidth;
        }

        using var pieces = stage.Draw(900, 100);
        Assert.Equal(whole.Bytes, pieces.Bytes);
    }

    [Fact]
    public void The_end_of_a_long_text_is_visible_while_it_is_typed()
    {
        using var stage = new UIStage("<component name='A'><input name='name' size='200 60' font-size='40' color='#ff0000' /></component>");
        stage.Show<UIComponent>("A").GetChild<TextInput>("name")!.Focus();

        stage.Type("WWWWWWWWWWWW");

        using var picture = stage.Draw(200, 60);
        // Looks only near the right edge of the field, which is 200 wide, where the last letters
        // have to be.
        Assert.True(HasColor(picture, 160, 190, pixel => pixel is { Red: > 200, Green: < 60 }));
    }

    /// <summary>
    /// Goes through the columns from "from" up to but not including "to", over the full height, and
    /// stops at the first match. An empty range gives false. Callers keep the range inside the
    /// picture.
    /// </summary>
    private static bool HasColor(SkiaSharp.SKBitmap picture, int from, int to, Func<SkiaSharp.SKColor, bool> isIt)
    {
        for (var x = from; x < to; x++)
        {
            for (var y = 0; y < picture.Height; y++)
            {
                if (isIt(picture.GetPixel(x, y)))
                    return true;
            }
        }

        return false;
    }
}
