using System.Numerics;
using Engine.Canvas;
using Engine.Hosting;
using Engine.Input;
using Engine.Rendering;
using Fernhoof.Jobs;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Does farm work as a player does, with nothing but the pointer.</summary>
internal static class WorkingHand
{
    private static InputState hand => InputState.Current;

    private static Camera eye => Camera.Main!;

    /// <summary>Takes the tool, or goes on to where it is wanted and rubs there. The time lets the hand swing.</summary>
    public static void move(HeadlessHost host, float stroke, float time)
    {
        if (WorldScene.instance<IJobPlace>() is not { tool: { } tool, workPlace: { } work })
        {
            hand.Release();
            host.Frame();
            return;
        }

        if (!tool.isPicking)
        {
            hand.Release();
            host.Frame();
            Vector3 handle = eye.WorldToScreen(tool.m_pickCollider.WorldCenter);
            reach(new Vector2(handle.X, handle.Y));
            host.Frame();
            hand.Press();
            host.Frame();
            return;
        }

        // The working end comes to the work, a hand's way each frame.
        Vector3 edge = tool.workPosition;
        Vector3 swing = new(stroke * MathF.Sin(time * 14f), 0.4f * stroke * MathF.Sin(time * 9f), 0f);
        if (tool is Rake)
            swing = new(swing.X, 0f, swing.Y);
        Vector3 way = work + swing - edge;
        if (tool is not Rake)
            way.Z = 0f;
        float length = way.Length(), step = stroke * 0.35f;
        Vector3 seen = eye.WorldToScreen(edge + (length > step ? way * (step / length) : way)) - eye.WorldToScreen(edge);
        reach(hand.Pointer + new Vector2(seen.X, seen.Y));
        host.Frame();
    }

    /// <summary>As far as the window goes.</summary>
    private static void reach(Vector2 place) => hand.MoveTo(Vector2.Clamp(place, Vector2.Zero, Screen.Size - Vector2.One));
}
