namespace Fernhoof.Scenes;

/// <summary>A screen that can show a short notice.</summary>
public interface IToastScreen
{
    void showToastMsg(string message, bool isPositive);
}
