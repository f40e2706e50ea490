namespace Game.Screens;

/// <summary>The pages of the main screen; with None the battle is shown.</summary>
public enum EduTab { None, Trial, Talent, Tour, Training, Equipment, Store }
