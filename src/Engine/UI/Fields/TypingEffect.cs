namespace Engine.UI;

/// <summary>Shows a text letter by letter. The layout is that of the full text from the beginning.</summary>
public sealed class TypingEffect(TextField textField) : IMotion
{
    private float secondsPerGlyph;
    private float time;
    private bool isRunning;

    /// <summary>Hides all letters.</summary>
    public void Start()
    {
        isRunning = false;
        textField.ShownLetters = 0;
    }

    /// <summary>Shows the next letter. False once all are shown.</summary>
    public bool PrintNext()
    {
        if (textField.IsDisposed || textField.ShownLetters >= textField.LetterCount)
            return false;

        textField.ShownLetters++;
        return textField.ShownLetters < textField.LetterCount;
    }

    /// <summary>Shows all letters one after another.</summary>
    public void PrintAll(float secondsEach)
    {
        secondsPerGlyph = Math.Max(0.001f, secondsEach);
        time = 0;
        isRunning = true;
        Motions.Add(this);
    }

    /// <summary>Shows the whole text at once.</summary>
    public void Cancel()
    {
        isRunning = false;
        textField.ShownLetters = int.MaxValue;
    }

    bool IMotion.Advance(float realSeconds)
    {
        for (time += realSeconds; isRunning && time >= secondsPerGlyph; time -= secondsPerGlyph)
            isRunning = PrintNext();
        return isRunning;
    }
}
